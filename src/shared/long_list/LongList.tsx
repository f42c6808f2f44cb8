/** For lists that grow for years: rows that leave the screen show the next entries, in place of new rows. */
export { FlashList as LongList } from '@shopify/flash-list';
