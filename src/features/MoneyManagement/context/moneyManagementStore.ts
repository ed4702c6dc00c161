import { makeUseStore } from "@/providers/SessionStore";

interface MoneyManagementStore {
	/** The money home opens its list of cards and offers to add one. */
	isCardIssuingDeepLink?: boolean;
}

const store = makeUseStore<MoneyManagementStore>("money-management", {});

export const useSetMoneyManagementStore = store.useSetStore;
export const makeMoneyManagementStoreSelector = store.makeSelector;
