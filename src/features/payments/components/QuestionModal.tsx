import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Modal, Typography, useTheme } from '@/design_system';

interface Props extends Pick<ComponentProps<typeof Modal>, 'type' | 'testID' | 'children'> {
  title: string;
  titleTestID?: string;
  /** One paragraph each. */
  texts: (string | false)[];
  /** Also by Android's back button. */
  onClose: () => void;
}

/** A sheet with a heading and its texts, for questions that need more than a yes and a no. */
export const QuestionModal = ({ title, titleTestID, texts, children, ...modal }: Props) => {
  const { theme } = useTheme();
  return (
    <Modal isVisible onBackdropPress={modal.onClose} {...modal}>
      <View style={{ gap: theme.spacingS }}>
        <Typography type="h2" textAlign="center" testID={titleTestID}>
          {title}
        </Typography>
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
