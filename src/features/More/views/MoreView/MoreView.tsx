import equal from "fast-deep-equal";
import { memo } from "react";
import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import { CollectPaymentButton } from "@/features/Experiment/forScreens";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Banner, buildThemedStyles, Divider, type InlineLabelColor } from "@/tessaline";
import { type MoreAccount, MoreItemList, MoreTileGrid, ProfileHeader } from "../../components";
import { messages } from "./messages";
import { MenuItemStyle, type MoreUser, useMoreViewItems } from "./useMoreViewItems";

interface MoreViewProps {
	user: MoreUser | undefined;
	account: MoreAccount | undefined;
	/** Neither the user nor the company is cached. */
	loading: boolean;
	hasError: boolean;
	briskoPaymentsActionRequiredLabelColour?: InlineLabelColor;
}

/** Everything that has no tab of its own. Each visit refetches all of it, and rarely finds a change. */
export const MoreView = memo(function MoreView({
	user,
	account,
	loading,
	hasError,
	briskoPaymentsActionRequiredLabelColour,
}: MoreViewProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const items = useMoreViewItems({ user, briskoPaymentsActionRequiredLabelColour });
	const canCollect = useFlags().flagEnabled(FLAGS.PosAppPrototype);
	const tabsHeight = useBottomTabsTotalHeight();
	return (
		<View style={styles.screen}>
			{hasError ? (
				<Banner type="error">{formatMessage(messages.defaultErrorMessage)}</Banner>
			) : null}
			<ScrollView
				contentContainerStyle={[
					styles.content,
					{ paddingBottom: tabsHeight + QUICK_CREATE_SAFE_AREA },
				]}
			>
				<ProfileHeader accountData={account} loading={loading} />
				{canCollect ? <CollectPaymentButton /> : null}
				<MoreTileGrid menuItems={items[MenuItemStyle.TILE]} loading={loading} />
				<MoreItemList menuItems={items[MenuItemStyle.LIST_ITEM_PRIMARY]} loading={loading} />
				<Divider />
				<MoreItemList menuItems={items[MenuItemStyle.LIST_ITEM_SECONDARY]} loading={loading} />
				<Divider />
				<MoreItemList menuItems={items[MenuItemStyle.LIST_ITEM_DESTRUCTIVE]} loading={loading} />
			</ScrollView>
		</View>
	);
}, equal);

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	content: { paddingHorizontal: tokens["space-base"] },
}));
