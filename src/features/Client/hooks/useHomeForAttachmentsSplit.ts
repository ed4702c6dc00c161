import { useAuthorize } from "@/modules/Authentication/authorization";

/** Whether a client's files have a tab of their own. */
export const useHomeForAttachmentsSplit = (): boolean => useAuthorize().can("viewClientMedia");
