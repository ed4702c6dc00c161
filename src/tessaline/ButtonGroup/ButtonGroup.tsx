import { useRef } from "react";
import { View } from "react-native";
import type { BottomSheetHandle } from "../BottomSheet";
import { Button } from "../Button";
import { useTessalineI18n } from "../i18n";
import { buildThemedStyles } from "../theme";
import { getActions, PrimaryAction, SecondaryAction } from "./actions";
import { SecondaryActionSheet } from "./SecondaryActionSheet";
import type { ButtonGroupProps } from "./types";
import { usePreventTapWhenOffline } from "./usePreventTapWhenOffline";

const useStyles = buildThemedStyles((tokens) => ({
	group: {
		flexDirection: "row",
		justifyContent: "flex-end",
		gap: tokens["space-small"],
		width: "100%",
	},
	button: { flexBasis: tokens["space-largest"], flexGrow: 1, flexShrink: 1 },
	more: { flexBasis: tokens["space-largest"], flexGrow: 0, flexShrink: 0 },
}));

/** One or two main actions side by side; the others wait behind "more". */
export function ButtonGroup({
	children,
	allowTapWhenOffline = false,
	bottomSheetHeading,
	showCancelInBottomSheet = false,
	onOpenBottomSheet,
	onCloseBottomSheet,
}: ButtonGroupProps) {
	const styles = useStyles();
	const { t } = useTessalineI18n();
	const { handlePress } = usePreventTapWhenOffline();
	const sheet = useRef<BottomSheetHandle>(null);
	const { primaryActions, secondaryActions } = getActions(children);

	return (
		<View style={styles.group}>
			{primaryActions.map(({ props: action }, index) => (
				<View key={index} style={styles.button}>
					{action.customButton ?? (
						<Button
							label={action.label}
							accessibilityLabel={action.label}
							type={action.buttonType}
							variation={action.buttonVariation}
							icon={action.icon}
							loading={action.loading}
							onPress={allowTapWhenOffline ? action.onPress : handlePress(action.onPress)}
							fullHeight
							testID={`ButtonGroup-Primary-Action-${index}`}
						/>
					)}
				</View>
			))}
			{secondaryActions.length > 0 && (
				<>
					<View style={styles.more}>
						<Button
							icon="more"
							type="secondary"
							accessibilityLabel={t("more")}
							onPress={handlePress(() => sheet.current?.open())}
							fullHeight
							testID="ButtonGroup-Secondary-Action"
						/>
					</View>
					<SecondaryActionSheet
						actions={secondaryActions.map(({ props }) => props)}
						secondaryActionsRef={sheet}
						heading={bottomSheetHeading}
						showCancel={showCancelInBottomSheet}
						onOpenBottomSheet={onOpenBottomSheet}
						onCloseBottomSheet={onCloseBottomSheet}
					/>
				</>
			)}
		</View>
	);
}

ButtonGroup.PrimaryAction = PrimaryAction;
ButtonGroup.SecondaryAction = SecondaryAction;
