import { Fragment, type ReactNode } from 'react';
import type { Control, FieldErrors } from 'react-hook-form';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/routes/useAppNavigation';
import type { Term } from '@/backend_client';
import { Separator, Typography, useTheme } from '@/design_system';
import { hasBox, type TermsFormValues } from '../../data/terms/termsForm';

import { ChevronLink } from '@/shared/chevron/ChevronLink';
import { TermCheckbox } from './TermCheckbox';
import { TermsConsentTestIds } from './TermsConsentTestIds';

interface Props {
  termsList?: readonly Term[];
  /** Comes from `useTermsForm`, like `errors`. */
  control: Control<TermsFormValues>;
  errors: FieldErrors<TermsFormValues>;
  isFormLoading: boolean;
  /** Renders something above a term. */
  headerSlot?: (term: Term) => ReactNode;
  showSubtitle?: boolean;
}

/** Terms with their documents; those that want an answer have a box to tick. */
export const TermsConsent = ({
  termsList = [],
  control,
  errors,
  isFormLoading,
  headerSlot,
  showSubtitle = false,
}: Props) => {
  const { theme } = useTheme();
  const navigation = useAppNavigation();
  return termsList.map((term, index) => (
    <Fragment key={term.version_id}>
      {index > 0 && <Separator />}
      <View testID={TermsConsentTestIds.TermItem} style={{ gap: theme.spacingXS }}>
        {headerSlot && (
          <View testID={TermsConsentTestIds.TermHeaderSlot} style={{ width: '100%' }}>
            {headerSlot(term)}
          </View>
        )}
        <ChevronLink
          title={term.title}
          disabled={isFormLoading}
          onPress={() => navigation.navigate('TermsOfService', { term })}
          testID={TermsConsentTestIds.TermLink}
        />
        {showSubtitle && term.subtitle ? <Typography type="bodySmall">{term.subtitle}</Typography> : null}
        {hasBox(term) && <TermCheckbox term={term} control={control} errors={errors} disabled={isFormLoading} />}
      </View>
    </Fragment>
  ));
};
