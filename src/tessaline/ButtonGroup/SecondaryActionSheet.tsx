import type { RefObject } from "react";
import { View } from "react-native";
import { BottomSheet, type BottomSheetHandle, BottomSheetOption } from "../BottomSheet";
import { useSettledPlaces } from "../hooks";
import type { ButtonGroupAction } from "./types";
import { usePreventTapWhenOffline } from "./usePreventTapWhenOffline";

interface Props {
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
}: Props) => {
	const { handlePress } = usePreventTapWhenOffline();
	const settled = useSettledPlaces(actions.map(({ label }) => label));
	return (
		<BottomSheet
			ref={secondaryActionsRef}
			heading={heading}
			showCancel={showCancel}
			onOpen={onOpenBottomSheet}
			onClose={onCloseBottomSheet}
		>
			<View {...settled}>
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
								(allowTapWhenOffline ? onPress : handlePress(onPress))?.();
							}}
						/>
					),
				)}
			</View>
		</BottomSheet>
	);
};
