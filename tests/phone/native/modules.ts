/*
 * Builds the objects that the app calls as React Native's native modules. A module is made at its
 * first use and kept, also when it is null because nothing is known of it. Where there is a
 * signature, a call is first checked against it and mismatches become faults. The call then goes
 * to `answers`, and without an answer there it gives nothing.
 */
import { CONSTANTS, type Modules } from './answers';
import type { Engine } from './engine';
import type { readSignatures } from './signatures';

/** Modules of packages that come without a specification take every call. */
const UNSPECIFIED = /^(Amplitude|FB|StripeIdentity|TikTok)|AppsFlyer$/;

interface Options {
  engine: Engine;
  signatures: ReturnType<typeof readSignatures>;
  answers: Modules;
}

/** React Native's modules. Each call is held against what the native side takes. */
export const createModules = ({ engine, signatures, answers }: Options) => {
  const { fault, inside, later, settle } = engine;
  const made = new Map<string, object | null>();

  const make = (name: string) => {
    const known = signatures.modules[name];
    if (!known && !UNSPECIFIED.test(name)) return null;
    const call =
      (method: string) =>
      (...args: unknown[]) => {
        if (method === 'getConstants') return inside(CONSTANTS[name] ?? {});
        if (known)
          for (const wrong of signatures.callFaults(name, method, args)) fault(`${name}.${method}: ${wrong}`);
        const answer = answers[name]?.[method];
        // Callbacks run on a later timer turn, not within the call itself, and get values made in
        // the phone's JavaScript.
        const given = args.map((one) =>
          typeof one === 'function'
            ? (...values: unknown[]) => void later(() => one(...values.map(inside)))
            : one,
        );
        const kind = known ? known.methods[method]?.returnTypeAnnotation?.type : 'PromiseTypeAnnotation';
        if (kind === 'PromiseTypeAnnotation') return settle(() => answer?.(...given));
        const value = answer?.(...given);
        return kind === 'VoidTypeAnnotation' ? undefined : inside(value);
      };
    if (known) return Object.fromEntries(Object.keys(known.methods).map((method) => [method, call(method)]));
    // A `then` would make `await` take the module for a promise.
    return new Proxy({}, { get: (_, method) => (method === 'then' ? undefined : call(String(method))) });
  };

  return (name: string) => {
    if (!made.has(name)) made.set(name, make(name));
    return made.get(name);
  };
};
