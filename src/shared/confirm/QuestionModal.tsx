import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { DialogText, DialogTitle, Modal, useTheme } from '@/design_system';

interface Props extends Pick<ComponentProps<typeof Modal>, 'type' | 'testID' | 'children'> {
  isVisible?: boolean;
  title?: string;
  titleTestID?: string;
  /** One paragraph each. */
  texts: (string | false | undefined)[];
  /** Also called by Android's back button. Without this function only an answer closes the sheet. */
  onClose?: () => void;
}

/** A sheet with a heading, texts, and controls to answer them. For a plain yes and no there is `ConfirmModal`. */
export const QuestionModal = ({ isVisible = true, title, titleTestID, texts, children, ...modal }: Props) => {
  const { theme } = useTheme();
  const said = texts.filter(Boolean).join('\n\n');
  return (
    <Modal isVisible={isVisible} onBackdropPress={modal.onClose} {...modal}>
      <View style={{ gap: theme.spacingS }}>
        {title ? <DialogTitle testID={titleTestID}>{title}</DialogTitle> : null}
        {said ? <DialogText isTitle={!title}>{said}</DialogText> : null}
        {children}
      </View>
    </Modal>
  );
};
