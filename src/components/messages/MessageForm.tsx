/*
 * Shows the text field and send button of a conversation, whose draft lives outside the component
 * in `messageDrafts`. Typing writes to that draft. Sending takes it out, which empties the field
 * or brings up a waiting text, and hands it to `onSubmit`. A rejected submit puts the message back
 * among the drafts of the same conversation.
 */
import type { ReactNode, Ref } from 'react'
import { useTranslation } from 'react-i18next'
import { Platform, type TextInput as PlatformTextInput, View } from 'react-native'

import { IconButton } from '@ui/buttons/IconButton'
import { ArrowRightIcon } from '@ui/icons/semanticIcons'
import { TextInput } from '@ui/inputs/TextInput'
import { InputVariant } from '@ui/inputs/inputLooks'
import { keepFocus } from '@ui/platform/keepFocus'
import { createStyles } from '@ui/styles/createStyles'
import { COLORS } from '@ui/theme/colors'
import { RADIUS_PX } from '@ui/theme/radii'
import { SPACES } from '@ui/theme/spaces'

import { giveBack, type MessageDraft, useMessageDraft } from './messageDrafts'

interface MessageFormProps {
  /** Where a text goes that isn't sent yet: `chatOf` or `commentsOf`. */
  conversation: string
  /** Gets the text as typed. When it rejects, the member gets the text back. */
  onSubmit: (message: MessageDraft) => Promise<unknown>
  /** Rendered above the input. */
  topContent?: ReactNode
  inputRef?: Ref<PlatformTextInput>
}

/** Where a member writes a message or a comment. */
export function MessageForm({ conversation, onSubmit, topContent, inputRef }: MessageFormProps) {
  const { t } = useTranslation()
  // The field is controlled by the stored draft, so another `conversation` brings its own text
  // with it.
  const { text, change, take } = useMessageDraft(conversation)

  // The text is taken before `onSubmit` runs, so the member can go on typing while it is being
  // sent. `giveBack` uses the conversation and message of the moment of the press, even if the
  // form shows another conversation by then. If "B" was begun while "A" was on its way, a refused
  // "A" waits behind it and "B" stays in the field.
  const submit = () => {
    const message = take()
    onSubmit(message).catch(() => giveBack(conversation, message))
  }

  return (
    <View>
      {topContent}
      <View style={styles.row}>
        <View style={styles.frame}>
          <TextInput
            value={text}
            onChangeText={typed => change({ text: typed })}
            placeholder={t('Your message')}
            variant={InputVariant.PLAIN}
            nativeInputProps={{ ref: inputRef, multiline: true, numberOfLines: 1 }}
            style={styles.input}
          />
        </View>
        <View {...keepFocus} style={styles.button}>
          <IconButton
            icon={ArrowRightIcon}
            rounded
            disabled={!text.trim()}
            onPress={submit}
            accessibilityLabel={t('Send')}
          />
        </View>
      </View>
    </View>
  )
}

/**
 * The two height limits belong together: the frame may grow to 176 and the input inside it to 174,
 * which leaves 2 for the borders. The row aligns to its end so that the button stays at the foot
 * while the field grows.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: SPACES[6],
    padding: SPACES[6],
    backgroundColor: COLORS.white,
  },
  frame: {
    flex: 1,
    minHeight: SPACES[44],
    maxHeight: 176,
    justifyContent: 'center',
    borderRadius: RADIUS_PX['3xl'],
    borderWidth: SPACES[1],
    borderColor: COLORS.gray[300],
    backgroundColor: COLORS.neutralAlpha[500],
    overflow: 'hidden',
  },
  // Phones let an input grow with its text, browsers have to be told.
  input: {
    maxHeight: 174,
    ...Platform.select({ web: { fieldSizing: 'content', resize: 'none' } as object }),
  },
  button: { marginBottom: SPACES[4] },
})
