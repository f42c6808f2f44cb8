import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInLeft, SlideInRight, SlideOutLeft, SlideOutRight } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/app/localisation/useTranslation';
import { useAppNavigation } from '@/app/routes/useAppNavigation';
import { ResendVerifyTypeEnum } from '@/backend_client';
import { Button, useTheme } from '@/design_system';
import { useProfileStatuses } from '@/features/profile/data/useProfileStatuses';
import { isRTLEnabled } from '@/platform/layout_direction/isRTLEnabled';
import { ProgressBar } from '@/shared/progress_bar/ProgressBar';

import {
  VERIFICATION_STEPS,
  type VerificationPage,
  verificationPages,
} from '../../data/verification/verificationPages';
import { DetailsFormContainer } from '../profile_form/DetailsFormContainer';
import { Success } from './drawings';
import { ProfileVerifyStep } from './ProfileVerifyStep';
import { VerifyCodePage } from './VerifyCodePage';

const [Entering, Leaving] = isRTLEnabled() ? [SlideInLeft, SlideOutRight] : [SlideInRight, SlideOutLeft];

/** Leads through all that the operator still wants to know or have confirmed, page by page. */
export const ProfileVerifyContainer = () => {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  const statuses = useProfileStatuses();
  // Taken once, so that the pages stay the same when the user has confirmed something.
  const [{ pages, firstStep }] = useState(() => verificationPages(statuses));
  const [index, setIndex] = useState(0);
  const page = pages[index];
  if (!page) return null;

  /** Safe to call twice: both an event and an answer may say that a page is done. */
  const goOn = () => setIndex((shown) => Math.max(shown, index + 1));
  const confirmed = [pages.includes('email') && t('verify:email'), pages.includes('phone') && t('verify:phone')]
    .filter(Boolean)
    .join(', ');
  const content: Record<VerificationPage, () => ReactNode> = {
    details: () => <DetailsFormContainer onSuccess={goOn} />,
    email: () => <VerifyCodePage type={ResendVerifyTypeEnum.Email} onVerified={goOn} />,
    phone: () => <VerifyCodePage type={ResendVerifyTypeEnum.Phone} onVerified={goOn} />,
    done: () => (
      <ProfileVerifyStep
        icon={<Success fill={theme.colorPrimary} color={theme.colorTextOnPrimary} />}
        // A user who only had to fill in their details has verified nothing.
        description={
          confirmed ? t('verify:thank-you-message', { component: confirmed }) : t('session:summary.thank_you')
        }
      >
        <Button onPress={() => navigation.goBack()}>{t('verify:close-button')}</Button>
      </ProfileVerifyStep>
    ),
  };

  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <ProgressBar currentStep={firstStep + index} totalSteps={VERIFICATION_STEPS} />
      <View style={{ flex: 1, overflow: 'hidden' }}>
        <Animated.View
          key={page}
          entering={index > 0 ? Entering : undefined}
          exiting={Leaving}
          style={StyleSheet.absoluteFill}
        >
          {content[page]()}
        </Animated.View>
      </View>
    </SafeAreaView>
  );
};
