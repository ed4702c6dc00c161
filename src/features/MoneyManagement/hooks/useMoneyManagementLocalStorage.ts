import { useMemo } from "react";
import { useUserContext } from "@/providers/User";
import { storage } from "@/utils/storage";

/** Stores whether the money home still has to welcome the owner of a new account. */
export function useMoneyManagementLocalStorage() {
	const { uuid } = useUserContext().user;
	return useMemo(() => {
		const key = `showWelcome-${uuid}`;
		return {
			setShouldShowWelcome: (value: boolean) => storage.write(key, value),
			getShouldShowWelcome: () => storage.readBoolean(key),
		};
	}, [uuid]);
}
