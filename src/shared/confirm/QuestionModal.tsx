import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Modal, Typography, useTheme } from '@/design_system';

interface Props extends Pick<ComponentProps<typeof Modal>, 'type' | 'testID' | 'children'> {
  isVisible?: boolean;
  title?: string;
  titleTestID?: string;
  /** One paragraph each. */
  texts: (string | false | undefined)[];
  /** Also by Android's back button. */
  onClose: () => void;
}

/** A sheet with a heading, its texts and whatever answers them. For a plain yes and no there is `ConfirmModal`. */
export const QuestionModal = ({ isVisible = true, title, titleTestID, texts, children, ...modal }: Props) => {
  const { theme } = useTheme();
  return (
    <Modal isVisible={isVisible} onBackdropPress={modal.onClose} {...modal}>
      <View style={{ gap: theme.spacingS }}>
        {title ? (
          <Typography type="h2" textAlign="center" testID={titleTestID}>
            {title}
          </Typography>
        ) : null}
        {texts.filter(Boolean).map((text, place) => (
          <Typography key={place} textAlign="center">
            {text}
          </Typography>
        ))}
        {children}
      </View>
    </Modal>
  );
};
