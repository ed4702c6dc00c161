import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { MONEY_MANAGEMENT_ROUTE, open } from "@/navigation/routes";
import { useSetMoneyManagementStore } from "../../../../context";

/** For the button "Back", which closes the form and opens the list of those who can get a card. */
export function useChooseOtherHolder() {
	const navigation = useNavigation();
	const setStore = useSetMoneyManagementStore();
	/** Each attempt to leave resets this, since the user may have stayed after an earlier one. */
	const isChoosingRef = useRef(false);
	useEffect(() => {
		const stopListening = navigation.addListener("beforeRemove", () => {
			isChoosingRef.current = false;
		});
		return () => {
			stopListening();
			if (isChoosingRef.current) setStore((state) => ({ ...state, isCardIssuingDeepLink: true }));
		};
	}, [navigation, setStore]);

	return {
		chooseOtherHolder() {
			open(MONEY_MANAGEMENT_ROUTE, {});
			// Set only now, since leaving the screen has just reset it.
			isChoosingRef.current = true;
		},
		/** The user has stayed, and goes on with this card holder. */
		keepHolder() {
			isChoosingRef.current = false;
		},
	};
}
