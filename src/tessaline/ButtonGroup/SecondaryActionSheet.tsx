import type { RefObject } from "react";
import { View } from "react-native";
import { BottomSheet, type BottomSheetHandle, BottomSheetOption } from "../BottomSheet";
import { useBlockTouchesAfterMove } from "../hooks";
import type { ButtonGroupAction } from "./types";
import { usePreventTapWhenOffline } from "./usePreventTapWhenOffline";

interface SecondaryActionSheetProps {
	actions: ButtonGroupAction[];
	secondaryActionsRef: RefObject<BottomSheetHandle | null>;
	heading?: string;
	showCancel?: boolean;
	onOpenBottomSheet?: () => void;
	onCloseBottomSheet?: () => void;
}

export const SecondaryActionSheet = ({
	actions,
	secondaryActionsRef,
	heading,
	showCancel,
	onOpenBottomSheet,
	onCloseBottomSheet,
}: SecondaryActionSheetProps) => {
	const { handlePress } = usePreventTapWhenOffline();
	const touchBlocker = useBlockTouchesAfterMove(actions.map(({ label }) => label));
	return (
		<BottomSheet
			ref={secondaryActionsRef}
			heading={heading}
			showCancel={showCancel}
			onOpen={onOpenBottomSheet}
			onClose={onCloseBottomSheet}
		>
			<View {...touchBlocker}>
				{actions.map(
					({ label = "", icon, iconColor, destructive, allowTapWhenOffline, onPress }, index) => (
						<BottomSheetOption
							key={index}
							text={label}
							icon={icon}
							iconColor={iconColor}
							destructive={destructive}
							onPress={() => {
								secondaryActionsRef.current?.close();
								const run = allowTapWhenOffline ? onPress : handlePress(onPress);
								run?.();
							}}
						/>
					),
				)}
			</View>
		</BottomSheet>
	);
};
