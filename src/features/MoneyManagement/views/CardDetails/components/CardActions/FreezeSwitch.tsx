/*
 * Shows the freeze switch and runs the status change behind it. Turning it on opens the
 * confirmation sheet, whose button sends FROZEN; turning it off sends ACTIVE with no question.
 * Either way changeStatus does the work, and isChanging and hasFailed drive the notices. These
 * appear in the sheet while it is open and below the switch otherwise, so a message isn't shown
 * twice.
 */
import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { CardStatus } from "@/graphql/enums";
import { useIsMounted } from "@/hooks/useIsMounted";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { haptics } from "@/platform/haptics";
import {
	ActionItem,
	ActivityIndicator,
	Banner,
	BaseSwitch,
	buildThemedStyles,
	type ContentOverlayHandle,
	Divider,
	showToast,
	usePreventTapWhenOffline,
} from "@/tessaline";
import { useMoneyManagementUpdateCardStatusMutation } from "../../useChangeCard";
import { FreezeCardSwitchOverlay } from "./FreezeCardSwitchOverlay";
import { messages } from "./messages";

/** Freezes the card after a question, and unfreezes it at once. */
export function FreezeSwitch({ cardId, isFrozen }: { cardId: string; isFrozen: boolean }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { handlePress } = usePreventTapWhenOffline();
	const confirmationOverlayRef = useRef<ContentOverlayHandle>(null);
	const [hasFailed, setHasFailed] = useState(false);
	// Follows the sheet's onOpen and onClose, since a ref causes no render when the sheet opens.
	const [isConfirmationOpen, setIsConfirmationOpen] = useState(false);
	const isMounted = useIsMounted();
	const { handleUpdateCardStatus } = useMoneyManagementUpdateCardStatusMutation();
	// Catches failures itself, so callers can drop the promise with void. The switch shows the
	// isFrozen prop, so it keeps its old position until the parent passes the new status.
	const [changeStatus, isChanging] = useOneAtATime(async (status: CardStatus) => {
		setHasFailed(false);
		try {
			await handleUpdateCardStatus({ cardId, status });
			haptics.success();
			// Runs after a success; a rejected update leaves the sheet open so that the user can
			// retry there.
			confirmationOverlayRef.current?.close();
		} catch {
			haptics.error();
			// Kept as state so that the error outlives the sheet: if the user closes it, the
			// banner moves below the switch.
			setHasFailed(true);
			// The user has left the screen, and thinks that the card is frozen.
			if (!isMounted())
				showToast({ message: formatMessage(messages.notChanged), bottomTabsVisible: true });
		}
	});
	const onSwitchPress = () => {
		if (isFrozen) {
			void changeStatus(CardStatus.ACTIVE);
			return;
		}
		// Without this, an error from an earlier try would still stand in the newly opened sheet.
		setHasFailed(false);
		confirmationOverlayRef.current?.open();
	};
	return (
		<>
			<View style={styles.row}>
				<View style={styles.texts}>
					<ActionItem
						testID="freezeActionItem"
						title={formatMessage(messages.freezeCardTitle)}
						icon="lock"
					/>
				</View>
				{isChanging ? <ActivityIndicator size="small" /> : null}
				<BaseSwitch
					value={isFrozen}
					disabled={isChanging}
					accessibilityLabel={formatMessage(messages.freezeCardTitle)}
					onValueChange={handlePress(onSwitchPress)}
				/>
			</View>
			{isChanging && !isConfirmationOpen ? <UnconfirmedRequestNotice /> : null}
			{/* Below the switch, so that it doesn't move under the finger. */}
			{hasFailed && !isConfirmationOpen ? (
				<Banner type="error">{formatMessage(messages.changeFailed)}</Banner>
			) : null}
			<Divider />
			<FreezeCardSwitchOverlay
				ref={confirmationOverlayRef}
				onConfirm={() => void changeStatus(CardStatus.FROZEN)}
				submitting={isChanging}
				hasFailed={hasFailed}
				onOpen={() => setIsConfirmationOpen(true)}
				onClose={() => setIsConfirmationOpen(false)}
			/>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		paddingRight: tokens["space-base"],
	},
	texts: { flex: 1 },
}));
