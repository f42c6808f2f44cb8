import { api } from '@/app/cache/api';
import { fromBackend } from '@/app/cache/fromBackend';
import { toRequestError } from '@/app/cache/RequestError';
import { CHANGES_UNHEARD, RfIdApiTag } from '@/app/cache/tags';
import { tell } from '@/app/cache/tell';
import type { AppThunk } from '@/app/state/AppDispatch';
import { type IdTagPayment, IdTagTypeEnum, type RfIdTag, type RfIdTagChange } from '@/backend_client';

/** The card just read at a charger: empty until the charger tells, with `id` null when it read none. */
export type RfIdTagBeingSetUp = Partial<RfIdTag> | { id: null };

interface ExistingTag {
  id: number | string;
  /** The kind of tags whose list shows the change. */
  type: IdTagTypeEnum;
}

/** Puts a tag into its place in the list, or at the end. */
const putIn = (tag: RfIdTag) => (tags: RfIdTag[]) =>
  tags.some(({ id }) => id === tag.id) ? tags.map((each) => (each.id === tag.id ? tag : each)) : [...tags, tag];

/** A tag that is already gone counts as deleted: an earlier deletion may have lost its answer. */
const unlessGone = (error: unknown): void => {
  if (toRequestError(error).response?.status !== 404) throw error;
};

export const RfIdEndpoints = api.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getRfIdTags: build.query<RfIdTag[], IdTagTypeEnum | void>({
      queryFn: fromBackend((sdk, type) => sdk.rfid().getProfileRfids(type ? { type } : {})),
      providesTags: [RfIdApiTag.RfIdTags, CHANGES_UNHEARD],
    }),

    /** Makes a charger wait `timeout` seconds for a card. */
    registerRfId: build.mutation<{ timeout: number }, { evse_identifier: string }>({
      queryFn: fromBackend((sdk, payload) => sdk.rfid().createProfileRfidRegister({ payload })),
    }),

    deleteRegisterRfId: build.mutation<null, void>({
      queryFn: fromBackend(async (sdk) => {
        await sdk.rfid().deleteProfileRfidRegister({});
        return null;
      }),
    }),

    createRfIdTag: build.mutation<RfIdTag, { token: string; name: string; payment_method?: IdTagPayment }>({
      queryFn: fromBackend(async (sdk, payload, { dispatch }) => {
        const created = await sdk.rfid().createProfileRfids({ payload });
        dispatch(changeList(IdTagTypeEnum.Rfid, putIn(created)));
        return created;
      }),
    }),

    /** Sends no request: the event of a read card fills this entry. */
    getRfIdTagBeingSetUp: build.query<RfIdTagBeingSetUp, void>({
      queryFn: () => ({ data: {} }),
      // The next wait must not find the last one's card.
      keepUnusedDataFor: 0,
      providesTags: [RfIdApiTag.RfIdTagBeingSetUp],
    }),

    updateRfIdTag: build.mutation<
      RfIdTag,
      ExistingTag & {
        /** Fields that go out with others are made of the tag as it is right then, if that can be read. */
        payload: RfIdTagChange | ((tag: RfIdTag | undefined) => RfIdTagChange);
      }
    >({
      queryFn: fromBackend(async (sdk, { id, type, payload }, { dispatch }) => {
        const read = async () => (await sdk.rfid().getProfileRfids({ type })).find((tag) => tag.id === Number(id));
        const change = typeof payload === 'function' ? payload(await read().catch(() => undefined)) : payload;
        const updated = await sdk.rfid().updateProfileRfid({ id: Number(id), payload: change });
        dispatch(changeList(type, putIn(updated)));
        dispatch(setRfIdTagBeingSetUp({}));
        return updated;
      }),
    }),

    /** Deletes contract identifiers (EMAIDs) too. */
    deleteRfIdTag: build.mutation<null, ExistingTag>({
      queryFn: fromBackend(async (sdk, { id, type }, { dispatch }) => {
        await sdk
          .rfid()
          .deleteProfileRfid({ id: Number(id) })
          .catch(unlessGone);
        dispatch(changeList(type, (tags) => tags.filter((tag) => tag.id !== Number(id))));
        dispatch(setRfIdTagBeingSetUp({}));
        return null;
      }),
    }),
  }),
});

export const {
  useGetRfIdTagsQuery,
  useRegisterRfIdMutation,
  useDeleteRegisterRfIdMutation,
  useCreateRfIdTagMutation,
  useGetRfIdTagBeingSetUpQuery,
  useUpdateRfIdTagMutation,
  useDeleteRfIdTagMutation,
} = RfIdEndpoints;

const changeList = (type: IdTagTypeEnum, change: (tags: RfIdTag[]) => RfIdTag[]): AppThunk =>
  tell(RfIdEndpoints.endpoints.getRfIdTags, type, change);

/** Hands a read card to the screen that waits for one. Without such a screen, the card isn't kept. */
export const setRfIdTagBeingSetUp = (tag: RfIdTagBeingSetUp): AppThunk =>
  tell(RfIdEndpoints.endpoints.getRfIdTagBeingSetUp, undefined, () => tag);
