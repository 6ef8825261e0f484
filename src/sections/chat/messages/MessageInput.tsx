/*
 * Lets the user type a text, choose one photo and send both. The draft lives in the reactive
 * variable `drafts` under the member's id, so it outlasts this component and every member has a
 * separate one. Typing and choosing go through `change`, which rewrites that one entry; `send`
 * reads the entry back, empties it and hands the contents to `onSend`. Beside this, the server is
 * told when typing starts and ends.
 */
import { useReactiveVar } from '@apollo/client/react';
import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { handled } from '@/data/client/handled';
import { concernSESize } from '@/data/device/screenSize';
import { useTypingEnd, useTypingStart } from '@/data/operations/chat/chatMessages';
import { useAddPhoto } from '@/flows/image-source/useAddPhoto';
import type { PickedPhoto } from '@/flows/upload/showImagePicker';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { os } from '@/platform/os';
import { Field } from '@/ui/fields/Field';
import type { TextInputHandle } from '@/ui/fields/TextInput';
import { isServersId } from '../conversation/channelId';
import { type Draft, drafts } from '../conversation/outbox';
import { ChosenPhoto } from './ChosenPhoto';
import type { ViewedPhoto } from './MessagePhoto';

/**
 * Serves a member without a draft, and is also what `send` writes. It names `photo` although that
 * is undefined: merged over a draft, the key has to be there to clear the photo.
 */
const EMPTY: Draft = { text: '', photo: undefined };

/** Blanks alone would arrive as an empty bubble. */
const isNothing = ({ text, photo }: Draft) => !text.trim() && !photo;

interface MessageInputProps {
  memberId: string;
  conversationSid: string;
  onSend: (text: string, photo?: PickedPhoto) => void;
  onPhotoPress: (photo: ViewedPhoto) => void;
}

/** Writes a message. Only this reads what is typed and chosen, so that no key redraws the list. */
export const MessageInput = ({ memberId, conversationSid, onSend, onPhotoPress }: MessageInputProps) => {
  const { text, photo } = useReactiveVar(drafts)[memberId] ?? EMPTY;
  // A second press can come before the field shows that it is empty.
  const draft = () => drafts()[memberId] ?? EMPTY;
  // Merges into the latest draft, so a new text keeps the photo and the other way round. The outer
  // record is copied because a reactive variable tells its readers only of a value that isn't
  // identical to the old one.
  const change = (next: Partial<Draft>) => drafts({ ...drafts(), [memberId]: { ...draft(), ...next } });
  const field = useRef<TextInputHandle>(null);
  const { bottom } = useSafeAreaInsets();
  const { typingStart } = useTypingStart();
  const { typingEnd } = useTypingEnd();

  const signal = (isTyping: boolean) => {
    // Nothing is signalled for an id that `isServersId` refuses.
    if (!isServersId(conversationSid)) return;
    const request = { variables: { conversationSid } };
    void handled<unknown>(isTyping ? typingStart(request) : typingEnd(request));
  };
  // Signals go out at the edges, not with each key: 'H' signals the start, 'Hi' nothing, and
  // deleting everything signals the end.
  const write = (next: string) => {
    change({ text: next });
    if (next.length === 1) signal(true);
    if (!next) signal(false);
  };

  const send = () => {
    const { text: message, photo: picture } = draft();
    // The check trims, the message doesn't: ' Hi ' passes and goes out with its blanks.
    if (isNothing(draft())) return;
    signal(false);
    // Emptied before `onSend` runs. The contents were taken out above, so a second press finds an
    // empty draft and stops at the check.
    change(EMPTY);
    onSend(message, picture);
    // A browser has moved the focus to the button.
    if (message) field.current?.focus();
  };
  // Called without a photo, as the remove button does, it clears the chosen one and leaves the
  // text.
  const choose = (picked?: PickedPhoto) => change({ photo: picked });
  const choosePhoto = useAddPhoto(choose);

  const isEmpty = isNothing({ text, photo });
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(8, bottom) }]}>
      <View style={styles.row}>
        {!photo && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Add a photo"
            onPress={choosePhoto}
            style={styles.button}
          >
            <Icons.AddFileIcon size={24} color={text ? Palette.primaryGreen500 : Palette.lightGray} />
          </TouchableOpacity>
        )}
        <View style={styles.field}>
          <Field
            inputRef={field}
            autoGrow
            multiline
            aria-label="Message"
            placeholder="Message..."
            autoCapitalize="sentences"
            autoCorrect={os === 'ios'}
            value={text}
            onChangeText={write}
            style={{ maxHeight: concernSESize(140, 100) }}
          />
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Send"
          disabled={isEmpty}
          onPress={send}
          style={styles.button}
        >
          <Icons.SendEmailIcon size={24} color={isEmpty ? Palette.lightGray : Palette.primaryGreen500} />
        </TouchableOpacity>
      </View>
      {photo && <ChosenPhoto photo={photo} onPress={onPhotoPress} onRemovePress={() => choose()} />}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingTop: 8, paddingHorizontal: 4, backgroundColor: Palette.white },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  field: { flex: 1 },
  button: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
