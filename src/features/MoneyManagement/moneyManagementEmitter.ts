import { createEventEmitter } from "@/utils/eventEmitter";

/** Tells the money home that the account or its cards have changed. */
export const moneyManagementEmitter = createEventEmitter<{ refreshMoneyHome: undefined }>();
