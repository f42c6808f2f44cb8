import { isSameDay } from 'date-fns/isSameDay';
import { useState } from 'react';

import { toServerLanguage } from '@/app/localisation/languageTags';
import { useTranslation } from '@/app/localisation/useTranslation';
import { Button, Icon, Item, ItemsGroup, useTheme } from '@/design_system';
import type { HistoryRange } from '@/features/active_session/data/SessionReads';
import { DateInput } from '@/platform/date_input/DateInput';
import { useDateTimeFormat } from '@/shared/operator_formats/useDateTimeFormat';

import { type DatePair, lastDays, limitsOf, toHistoryRange } from '../../data/history/historyRanges';

const EDGES = ['startDate', 'endDate'] as const;
const LABELS = { startDate: 'sessions-history:from-date', endDate: 'sessions-history:to-date' } as const;
const FIRST_DAYS = 5;

/** The choice of a first and a last day, which take effect once the user confirms them. */
export const CalendarDateTimePicker = ({ onApply }: { onApply: (range: HistoryRange) => void }) => {
  const { t, language } = useTranslation();
  const { theme } = useTheme();
  const { formatDate } = useDateTimeFormat();
  const [applied, setApplied] = useState(() => lastDays(FIRST_DAYS, new Date()));
  const [edited, setEdited] = useState(applied);
  const [editor, setEditor] = useState<{ edge: keyof DatePair; openedAt: Date }>();
  const close = () => setEditor(undefined);

  const apply = () => {
    onApply(toHistoryRange(edited));
    setApplied(edited);
    close();
  };

  return (
    <>
      <ItemsGroup direction="row" columnGap={theme.spacingItemsGroup}>
        {EDGES.map((edge) => (
          <Item
            key={edge}
            sharpBorder
            title={formatDate(edited[edge])}
            leftElement={<Icon icon="calendar-blank" />}
            aria-label={`${t(LABELS[edge])} ${formatDate(edited[edge])}`}
            aria-expanded={editor?.edge === edge}
            onPress={() => (editor?.edge === edge ? close() : setEditor({ edge, openedAt: new Date() }))}
            style={{ flex: 1 }}
          />
        ))}
      </ItemsGroup>
      {editor && (
        <DateInput
          key={editor.edge}
          value={edited[editor.edge]}
          {...limitsOf(editor.edge, edited, editor.openedAt)}
          label={t(LABELS[editor.edge])}
          language={toServerLanguage(language)}
          textColor={theme.colorTextNormal}
          themeVariant={theme.theme === 'LIGHT' ? 'light' : 'dark'}
          onChange={(date) => setEdited({ ...edited, [editor.edge]: date })}
          onClose={close}
        />
      )}
      {EDGES.some((edge) => !isSameDay(edited[edge], applied[edge])) && (
        <Button onPress={apply}>{t('sessions-history:set-period')}</Button>
      )}
    </>
  );
};
