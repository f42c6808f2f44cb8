import { useLeave } from '@/app/routes/useLeave';
import { InvoicePage } from '@/features/start_session/components/invoice/InvoicePage';

export const InvoiceScreen = () => <InvoicePage onSaved={useLeave()} />;
