import { useIntl } from "react-intl";
import { type MenuItem, useLogoutMenuItem } from "@/features/More/forScreens";
import {
	COMPANY_DETAILS_ROUTE,
	open,
	POS_PRODUCTS_AND_SERVICES_ROUTE,
	SUPPORT_ROUTE,
	USER_EDIT_PROFILE_ROUTE,
} from "@/navigation/routes";
import { messages } from "./messages";

/** The entries for this user, and the one that signs out. */
export function usePOSSettingsItems({ isAccountAdmin }: { isAccountAdmin: boolean }) {
	const { formatMessage } = useIntl();
	const logoutItem = useLogoutMenuItem();
	const items: MenuItem[] = [
		{
			label: formatMessage(messages.editProfile),
			icon: "user",
			onPress: () => open(USER_EDIT_PROFILE_ROUTE, {}),
			visible: true,
		},
		{
			label: formatMessage(messages.companyDetails),
			icon: "company",
			onPress: () => open(COMPANY_DETAILS_ROUTE),
			visible: isAccountAdmin,
		},
		{
			label: formatMessage(messages.productsAndServices),
			icon: "filter",
			onPress: () => open(POS_PRODUCTS_AND_SERVICES_ROUTE),
			visible: isAccountAdmin,
		},
		{
			label: formatMessage(messages.support),
			icon: "chat",
			onPress: () => open(SUPPORT_ROUTE),
			visible: true,
		},
	];
	return {
		regularItems: items.filter(({ visible }) => visible),
		logoutItem,
	};
}
