import { Pressable } from 'react-native';

import { useTranslation } from '@/app/localisation/useTranslation';

import { Icon } from '../icon/Icon';
import { ICON_SIZES } from '../icon/IconSize';

interface Props {
  hidden: boolean;
  onToggle: () => void;
  /** Points from the field's end to the eye. */
  end: number;
}

const TOUCH_SIZE = 44;

/** The eye that shows and hides what was typed. */
export const SecretToggle = ({ hidden, onToggle, end }: Props) => {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={t('location:button-show')}
      aria-expanded={!hidden}
      onPress={onToggle}
      style={{
        position: 'absolute',
        top: 0,
        bottom: 0,
        end: end - (TOUCH_SIZE - ICON_SIZES.S.grid) / 2,
        width: TOUCH_SIZE,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      <Icon icon={hidden ? 'eye-slash' : 'eye'} />
    </Pressable>
  );
};
