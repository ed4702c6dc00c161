import { makeUseStore } from "@/providers/SessionStore";

interface MoneyManagementStore {
	/** The home shows its cards, and offers to add one. */
	isCardIssuingDeepLink?: boolean;
}

const store = makeUseStore<MoneyManagementStore>("money-management", {});

export const useSetMoneyManagementStore = store.useSetStore;
export const makeMoneyManagementStoreSelector = store.makeSelector;
