import type { RefObject } from "react";
import { BottomSheet, type BottomSheetHandle, BottomSheetOption } from "../BottomSheet";
import { useTessalineI18n } from "../i18n";

interface Props {
	bottomSheetRef: RefObject<BottomSheetHandle | null>;
	onPreviewPress?: () => void;
	onRemovePress?: () => void;
	bottomSheetOptionsSuffix?: string;
}

export function FormatFileBottomSheet({
	bottomSheetRef,
	onPreviewPress,
	onRemovePress,
	bottomSheetOptionsSuffix: item = "",
}: Props) {
	const { t } = useTessalineI18n();
	const thenClose = (act: () => void) => () => {
		act();
		bottomSheetRef.current?.close();
	};
	return (
		<BottomSheet ref={bottomSheetRef}>
			{onPreviewPress ? (
				<BottomSheetOption
					icon="eye"
					text={t("FormatFile.preview", { item }).trim()}
					onPress={thenClose(onPreviewPress)}
				/>
			) : null}
			{onRemovePress ? (
				<BottomSheetOption
					destructive
					icon="trash"
					text={t("FormatFile.remove", { item }).trim()}
					onPress={thenClose(onRemovePress)}
				/>
			) : null}
		</BottomSheet>
	);
}
