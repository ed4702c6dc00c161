import { useIntl } from "react-intl";
import { useMoneyManagementContext } from "@/features/MoneyManagement";
import { useDeveloperSettingsSplit } from "@/hooks/useDeveloperSettingsSplit";
import { useScreenRights } from "@/hooks/useScreenRights";
import { useShouldShowBriskoPayments } from "@/hooks/useShouldShowBriskoPayments";
import { useShouldShowReceptionist } from "@/hooks/useShouldShowReceptionist";
import {
	ABOUT_ROUTE,
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	COMPANY_DETAILS_ROUTE,
	DEVELOPER_SETTING_ROUTE,
	FRANCHISE_SWITCHER_ROUTE,
	MANAGE_TEAM_ROUTE,
	MONEY_MANAGEMENT_STACK_ROUTE,
	open,
	PREFERENCE_SETTING_ROUTE,
	RECEPTIONIST_DASHBOARD_ROUTE,
	REFERRALS_ROUTE,
	type RouteName,
	SUPPORT_ROUTE,
	USER_EDIT_PROFILE_ROUTE,
} from "@/navigation/routes";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { type IconName, type InlineLabelColor, showToast } from "@/tessaline";
import { BRISKO_MARKETING_SUITE, PRODUCT_UPDATES, PUBLIC_APP_MARKETPLACE } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { MenuItem } from "../../components";
import { messages } from "./messages";
import { useLogoutMenuItem } from "./useLogoutMenuItem";

/** What the menu needs to know of the user; the last two come only from the service. */
export interface MoreUser {
	isAccountAdmin: boolean;
	aliasInformation?: { hasAlias: boolean; isAlias: boolean } | null;
	mobileReferralsEnabled?: boolean;
}

/** How each group of the menu is drawn. */
export enum MenuItemStyle {
	TILE = "tile",
	LIST_ITEM_PRIMARY = "list item primary",
	LIST_ITEM_SECONDARY = "list item secondary",
	LIST_ITEM_DESTRUCTIVE = "list item destructive",
}

interface MoreViewItems {
	user: MoreUser | undefined;
	briskoPaymentsActionRequiredLabelColour?: InlineLabelColor;
}

/** The entries that the user may use. Their order never changes, so that none moves under a finger. */
export function useMoreViewItems({
	user,
	briskoPaymentsActionRequiredLabelColour,
}: MoreViewItems): Record<MenuItemStyle, MenuItem[]> {
	const { formatMessage } = useIntl();
	const logoutItem = useLogoutMenuItem();
	const { shouldShowBriskoPaymentsEntryPoint } = useShouldShowBriskoPayments();
	const { shouldShowReceptionist } = useShouldShowReceptionist();
	const { canViewMoneyManagement } = useMoneyManagementContext();
	const { mayOpen } = useScreenRights();
	const isDeveloper = useDeveloperSettingsSplit();
	const isOnline = useIsDeviceOnline();
	const isAdmin = user?.isAccountAdmin ?? false;
	const { hasAlias = false, isAlias = false } = user?.aliasInformation ?? {};

	const entry = (
		label: Exclude<keyof typeof messages, "title">,
		icon: IconName,
		onPress: () => void,
		visible = true,
	): MenuItem => ({ label: formatMessage(messages[label]), icon, onPress, visible });
	const screen = (name: RouteName) => () => open(name);
	const page = (url: string) => () => {
		const onError = () =>
			showToast({ message: formatMessage(messages.defaultErrorMessage), bottomTabsVisible: true });
		void openExternalUrl({ url, onError });
	};

	const unknownPayments: MenuItem = isOnline
		? { loading: true, visible: true }
		: {
				...entry("briskoPayments", "payment", () => undefined),
				disabled: true,
				inlineLabelText: formatMessage(messages.needsNetworkLabelText),
				inlineLabelColour: "greyBlue",
			};
	const payments: MenuItem =
		shouldShowBriskoPaymentsEntryPoint === undefined
			? unknownPayments
			: {
					...entry(
						"briskoPayments",
						"payment",
						() =>
							open(BRISKO_PAYMENTS_SET_UP_STACK_ROUTE, {
								screen: BRISKO_PAYMENTS_HOME_ROUTE,
								params: {},
							}),
						shouldShowBriskoPaymentsEntryPoint,
					),
					...(briskoPaymentsActionRequiredLabelColour && {
						inlineLabelText: formatMessage(messages.actionRequiredLabelText),
						inlineLabelColour: briskoPaymentsActionRequiredLabelColour,
					}),
				};
	const items: Record<MenuItemStyle, MenuItem[]> = {
		[MenuItemStyle.TILE]: [
			payments,
			entry("briskoMoney", "bank", screen(MONEY_MANAGEMENT_STACK_ROUTE), canViewMoneyManagement),
			entry("receptionist", "phone", screen(RECEPTIONIST_DASHBOARD_ROUTE), shouldShowReceptionist),
			entry("marketingSuite", "megaphone", page(BRISKO_MARKETING_SUITE), isAdmin),
			entry("appsAndIntegrations", "blocks", page(PUBLIC_APP_MARKETPLACE), isAdmin),
		],
		[MenuItemStyle.LIST_ITEM_PRIMARY]: [
			entry("editProfile", "user", screen(USER_EDIT_PROFILE_ROUTE)),
			entry("preferences", "cog", screen(PREFERENCE_SETTING_ROUTE)),
			entry(
				"companyDetails",
				"company",
				screen(COMPANY_DETAILS_ROUTE),
				mayOpen(COMPANY_DETAILS_ROUTE),
			),
			entry("manageTeam", "clients", screen(MANAGE_TEAM_ROUTE), mayOpen(MANAGE_TEAM_ROUTE)),
		],
		[MenuItemStyle.LIST_ITEM_SECONDARY]: [
			entry("support", "help", screen(SUPPORT_ROUTE)),
			entry("productUpdates", "star", page(PRODUCT_UPDATES)),
			entry("about", "info", screen(ABOUT_ROUTE)),
			entry("developerSettings", "editJobForms", screen(DEVELOPER_SETTING_ROUTE), isDeveloper),
			entry(
				"referFriend",
				"happyFace",
				screen(REFERRALS_ROUTE),
				user?.mobileReferralsEnabled === true && mayOpen(REFERRALS_ROUTE),
			),
			entry("switchFranchise", "userSwitch", screen(FRANCHISE_SWITCHER_ROUTE), hasAlias || isAlias),
		],
		[MenuItemStyle.LIST_ITEM_DESTRUCTIVE]: [logoutItem],
	};
	for (const style of Object.values(MenuItemStyle))
		items[style] = items[style].filter(({ visible }) => visible);
	return items;
}
