import { useRef } from "react";
import { View } from "react-native";
import type { BottomSheetHandle } from "../BottomSheet";
import { Button } from "../Button";
import { useBlockTouchesAfterMove } from "../hooks";
import { useTessalineI18n } from "../i18n";
import { buildThemedStyles } from "../theme";
import { getActions, PrimaryAction, SecondaryAction } from "./actions";
import { SecondaryActionSheet } from "./SecondaryActionSheet";
import type { ButtonGroupAction, ButtonGroupProps } from "./types";
import { usePreventTapWhenOffline } from "./usePreventTapWhenOffline";
import { useStackedButtons } from "./useStackedButtons";

const getStackPosition = ({ buttonType = "primary" }: ButtonGroupAction) =>
	buttonType === "primary" ? 0 : 1;

/** Up to two buttons in a row. All other actions are in a "more" menu. */
export function ButtonGroup({
	children,
	allowTapWhenOffline = false,
	bottomSheetHeading,
	showCancelInBottomSheet,
	onOpenBottomSheet,
	onCloseBottomSheet,
}: ButtonGroupProps) {
	const styles = useStyles();
	const { t } = useTessalineI18n();
	const { handlePress } = usePreventTapWhenOffline();
	const sheetRef = useRef<BottomSheetHandle>(null);
	const { primaryActions, secondaryActions } = getActions(children);
	const actions = primaryActions.map(({ props }) => props);
	const { isStacked, onTextLayoutOf } = useStackedButtons(actions);
	// Opens the menu offline if at least one of its actions works offline. The others then explain themselves.
	const opensOffline = secondaryActions.some(({ props }) => props.allowTapWhenOffline);
	const openSheet = () => sheetRef.current?.open();
	const getPressHandler = (action: ButtonGroupAction) => {
		const worksOffline = action.allowTapWhenOffline ?? allowTapWhenOffline;
		return worksOffline ? action.onPress : handlePress(action.onPress);
	};
	const buttons = actions.map((action, index) => ({ action, index }));
	if (isStacked)
		buttons.sort((one, other) => getStackPosition(one.action) - getStackPosition(other.action));

	const touchBlocker = useBlockTouchesAfterMove(actions.map(({ label }) => label));

	return (
		<View style={styles.row} {...touchBlocker}>
			<View style={[styles.buttons, isStacked && styles.stacked]}>
				{buttons.map(({ action, index }) => (
					<View key={index} style={[styles.button, isStacked && styles.stackedButton]}>
						{action.customButton ?? (
							<Button
								label={action.label}
								accessibilityLabel={action.label}
								type={action.buttonType}
								variation={action.buttonVariation}
								icon={action.icon}
								loading={action.loading}
								fullHeight
								onPress={getPressHandler(action)}
								testID={`ButtonGroup-Primary-Action-${index}`}
								onTextLayout={onTextLayoutOf(index)}
							/>
						)}
					</View>
				))}
			</View>
			{secondaryActions.length > 0 ? (
				<View style={[styles.more, isStacked && styles.moreBesideFirst]}>
					<Button
						icon="more"
						type="secondary"
						accessibilityLabel={t("more")}
						fullHeight
						onPress={opensOffline ? openSheet : handlePress(openSheet)}
						testID="ButtonGroup-Secondary-Action"
					/>
				</View>
			) : null}
			<SecondaryActionSheet
				actions={secondaryActions.map(({ props }) => props)}
				secondaryActionsRef={sheetRef}
				heading={bottomSheetHeading}
				showCancel={showCancelInBottomSheet}
				onOpenBottomSheet={onOpenBottomSheet}
				onCloseBottomSheet={onCloseBottomSheet}
			/>
		</View>
	);
}
ButtonGroup.PrimaryAction = PrimaryAction;
ButtonGroup.SecondaryAction = SecondaryAction;

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", width: "100%", columnGap: tokens["space-small"] },
	buttons: { flex: 1, flexDirection: "row", gap: tokens["space-small"] },
	stacked: { flexDirection: "column" },
	button: { flexBasis: tokens["space-largest"], flexGrow: 1, flexShrink: 1 },
	stackedButton: { flexBasis: "auto" },
	more: { width: tokens["space-largest"] },
	moreBesideFirst: { alignSelf: "flex-start" },
}));
