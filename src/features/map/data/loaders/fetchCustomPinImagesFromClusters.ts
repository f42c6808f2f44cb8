/*
 * Asks for the pictures whose ids the store lacks and merges the addresses received into those
 * already held.
 */
import { storeLoader } from '@/app/cache/storeLoader';

import { selectCustomPinImages, setCustomPinImages } from '../publicChargingSlice';

/** Reads the operator's own pictures of pins, unless they are known. */
export const fetchCustomPinImagesFromClusters = storeLoader(
  'fetchCustomPinImagesFromClusters',
  async (sdk, ids: readonly number[] | undefined, { dispatch, getState }): Promise<void> => {
    const known = selectCustomPinImages(getState());
    const missing = (ids ?? []).filter((id) => !known[id]);
    if (missing.length === 0) return;
    // Ids 3 and 4 become { 3: 3, 4: 4 }; an id given twice is sent once.
    const pinImages = Object.fromEntries(missing.map((id) => [id, id]));
    const answer = await sdk.locations().createPinImages({ payload: { pinImages } });
    // Read again after the wait, so that pictures stored by another call meanwhile aren't lost.
    const images = { ...selectCustomPinImages(getState()) };
    // An id without an address isn't stored, so a later call asks for it again.
    for (const [id, { url }] of Object.entries(answer)) if (url) images[Number(id)] = url;
    dispatch(setCustomPinImages(images));
  },
);
