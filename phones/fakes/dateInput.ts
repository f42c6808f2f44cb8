import { phone } from '../harness/phone';

// Android's calendar, whose user always takes the latest day on offer.
phone.fakeModule('RNCDatePicker', {
  open: ({ maximumDate }: { maximumDate: number }) =>
    Promise.resolve({ action: 'dateSetAction', timestamp: maximumDate, utcOffset: 0 }),
});
for (const name of ['RNCTimePicker', 'RNCMaterialDatePicker', 'RNCMaterialTimePicker']) phone.fakeModule(name);
