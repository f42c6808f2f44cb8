import { useLeave } from '@/app/routes/useLeave';
import { InvoiceContainer } from '@/features/start_session/components/invoice/InvoiceContainer';

export const InvoiceScreen = () => <InvoiceContainer onSaved={useLeave()} />;
