import { useIntl } from "react-intl";
import { useMoneyManagementContext } from "@/features/MoneyManagement";
import { useDeveloperSettingsSplit } from "@/hooks/useDeveloperSettingsSplit";
import { useScreenRights } from "@/hooks/useScreenRights";
import { useShouldShowReceptionist } from "@/hooks/useShouldShowReceptionist";
import {
	ABOUT_ROUTE,
	COMPANY_DETAILS_ROUTE,
	DEVELOPER_SETTING_ROUTE,
	FRANCHISE_SWITCHER_ROUTE,
	MANAGE_TEAM_ROUTE,
	MONEY_MANAGEMENT_STACK_ROUTE,
	open,
	PREFERENCE_SETTING_ROUTE,
	RECEPTIONIST_DASHBOARD_ROUTE,
	REFERRALS_ROUTE,
	SUPPORT_ROUTE,
	USER_EDIT_PROFILE_ROUTE,
} from "@/navigation/routes";
import { type InlineLabelColor, showToast } from "@/tessaline";
import { BRISKO_MARKETING_SUITE, PRODUCT_UPDATES, PUBLIC_APP_MARKETPLACE } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import type { MenuItem } from "../../components";
import { messages } from "./messages";
import { useLogoutMenuItem } from "./useLogoutMenuItem";
import { usePaymentsMenuItem } from "./usePaymentsMenuItem";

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

interface MoreViewItemsOptions {
	user: MoreUser | undefined;
	briskoPaymentsActionRequiredLabelColour?: InlineLabelColor;
}

/** The entries that the user may use. Their order never changes, so that none moves under a finger. */
export function useMoreViewItems({
	user,
	briskoPaymentsActionRequiredLabelColour,
}: MoreViewItemsOptions): Record<MenuItemStyle, MenuItem[]> {
	const { formatMessage } = useIntl();
	const paymentsItem = usePaymentsMenuItem(briskoPaymentsActionRequiredLabelColour);
	const logoutItem = useLogoutMenuItem();
	const { shouldShowReceptionist } = useShouldShowReceptionist();
	const { canViewMoneyManagement } = useMoneyManagementContext();
	const { mayOpen } = useScreenRights();
	const isDeveloper = useDeveloperSettingsSplit();
	const isAdmin = user?.isAccountAdmin ?? false;
	const { hasAlias = false, isAlias = false } = user?.aliasInformation ?? {};
	const canRefer = user?.mobileReferralsEnabled === true && mayOpen(REFERRALS_ROUTE);

	const openPage = (url: string) => {
		const onError = () =>
			showToast({ message: formatMessage(messages.defaultErrorMessage), bottomTabsVisible: true });
		void openExternalUrl({ url, onError });
	};

	const items: Record<MenuItemStyle, MenuItem[]> = {
		[MenuItemStyle.TILE]: [
			paymentsItem,
			{
				label: formatMessage(messages.briskoMoney),
				icon: "bank",
				onPress: () => open(MONEY_MANAGEMENT_STACK_ROUTE),
				visible: canViewMoneyManagement,
			},
			{
				label: formatMessage(messages.receptionist),
				icon: "phone",
				onPress: () => open(RECEPTIONIST_DASHBOARD_ROUTE),
				visible: shouldShowReceptionist,
			},
			{
				label: formatMessage(messages.marketingSuite),
				icon: "megaphone",
				onPress: () => openPage(BRISKO_MARKETING_SUITE),
				visible: isAdmin,
			},
			{
				label: formatMessage(messages.appsAndIntegrations),
				icon: "blocks",
				onPress: () => openPage(PUBLIC_APP_MARKETPLACE),
				visible: isAdmin,
			},
		],
		[MenuItemStyle.LIST_ITEM_PRIMARY]: [
			{
				label: formatMessage(messages.editProfile),
				icon: "user",
				onPress: () => open(USER_EDIT_PROFILE_ROUTE),
			},
			{
				label: formatMessage(messages.preferences),
				icon: "cog",
				onPress: () => open(PREFERENCE_SETTING_ROUTE),
			},
			{
				label: formatMessage(messages.companyDetails),
				icon: "company",
				onPress: () => open(COMPANY_DETAILS_ROUTE),
				visible: mayOpen(COMPANY_DETAILS_ROUTE),
			},
			{
				label: formatMessage(messages.manageTeam),
				icon: "clients",
				onPress: () => open(MANAGE_TEAM_ROUTE),
				visible: mayOpen(MANAGE_TEAM_ROUTE),
			},
		],
		[MenuItemStyle.LIST_ITEM_SECONDARY]: [
			{ label: formatMessage(messages.support), icon: "help", onPress: () => open(SUPPORT_ROUTE) },
			{
				label: formatMessage(messages.productUpdates),
				icon: "star",
				onPress: () => openPage(PRODUCT_UPDATES),
			},
			{ label: formatMessage(messages.about), icon: "info", onPress: () => open(ABOUT_ROUTE) },
			{
				label: formatMessage(messages.developerSettings),
				icon: "editJobForms",
				onPress: () => open(DEVELOPER_SETTING_ROUTE),
				visible: isDeveloper,
			},
			{
				label: formatMessage(messages.referFriend),
				icon: "happyFace",
				onPress: () => open(REFERRALS_ROUTE),
				visible: canRefer,
			},
			{
				label: formatMessage(messages.switchFranchise),
				icon: "userSwitch",
				onPress: () => open(FRANCHISE_SWITCHER_ROUTE),
				visible: hasAlias || isAlias,
			},
		],
		[MenuItemStyle.LIST_ITEM_DESTRUCTIVE]: [logoutItem],
	};
	for (const style of Object.values(MenuItemStyle))
		items[style] = items[style].filter(({ visible = true }) => visible);
	return items;
}
