/** The tags of a mutation that changes nothing when it fails: `invalidatesTags: afterSuccess(PcidApiTag.PcidList)`. */
export const afterSuccess =
  <const Tag extends string>(...tags: Tag[]) =>
  (_: unknown, error: unknown): Tag[] =>
    error ? [] : tags;
