import { fileBody } from '@/platform/files';

/** A photo or a document as the pickers hand it over: photos have a `fileName`, documents a `name`. */
export interface UploadableFile {
  uri: string;
  type: string;
  fileName?: string;
  name?: string;
}

interface UploadRequest {
  signedUrl: string;
  file: UploadableFile;
  headers: Record<string, string>;
  /** Gets the percentage that has been sent. */
  onProgress?: (percentage: number) => void;
}

export interface UploadAnswer {
  /** 0 when there was no answer. */
  status: number;
  text: string;
}

/** A server that has gone silent counts as no answer after this time. */
const PATIENCE = 5 * 60_000;

/**
 * Sends the file's content. `promise` fails only when no answer came: a refusal is an answer, which `isRefused`
 * tells. After `abort` it may stay open for good.
 */
export const uploadFile = ({ signedUrl, file, headers, onProgress }: UploadRequest) => {
  const request = new XMLHttpRequest();
  let aborted = false;

  const promise = new Promise<UploadAnswer>((resolve, reject) => {
    const end = () => {
      const answer: UploadAnswer = { status: request.status, text: request.responseText };
      if (answer.status) resolve(answer);
      else reject(answer);
    };
    const send = (body: ArrayBuffer) => {
      if (aborted) return;
      request.onload = end;
      request.onerror = end;
      request.ontimeout = end;
      request.upload.onprogress = ({ loaded, total }) => onProgress?.((loaded / total) * 100);
      request.open('PUT', signedUrl);
      request.timeout = PATIENCE;
      Object.entries(headers).forEach(([name, value]) => request.setRequestHeader(name, value));
      request.send(body);
    };
    const { uri, fileName, type } = file;
    fileBody({ uri, name: fileName || 'image.jpg', type })
      .then(send)
      .catch((error: unknown) => reject({ status: 0, text: String(error) }));
  });

  const abort = () => {
    aborted = true;
    request.abort();
  };
  return { promise, abort };
};

export const isRefused = ({ status }: UploadAnswer) => status < 200 || status > 299;

/** Sends the file's content; done only when the server has taken it. */
export const uploadFileAws = async (file: UploadableFile, url: string) => {
  const headers = { 'x-amz-acl': 'public-read', 'content-type': file.type };
  const { promise } = uploadFile({ signedUrl: url, file, headers });
  const answer = await promise.catch(() => undefined);
  if (!answer || isRefused(answer)) throw new Error('Your file could not be uploaded. Please try again.');
};
