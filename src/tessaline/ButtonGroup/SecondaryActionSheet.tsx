import type { RefObject } from "react";
import { BottomSheet, type BottomSheetHandle, BottomSheetOption } from "../BottomSheet";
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
	return (
		<BottomSheet
			ref={secondaryActionsRef}
			heading={heading}
			showCancel={showCancel}
			onOpen={onOpenBottomSheet}
			onClose={onCloseBottomSheet}
		>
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
		</BottomSheet>
	);
};
