import type { Ref } from "react";
import { ContentOverlay, type ContentOverlayHandle } from "@/tessaline";
import { ErrorStatus, type ErrorStatusProps } from "./ErrorStatus";

/** `ErrorStatus` in a sheet, which is opened and closed through its ref. */
export const ErrorOverlay = ({
	ref,
	onClose,
	...status
}: ErrorStatusProps & { ref: Ref<ContentOverlayHandle>; onClose?: () => void }) => (
	<ContentOverlay
		ref={ref}
		showDismiss
		adjustToContentHeight
		scrollEnabled
		isDraggable={false}
		keyboardShouldPersistTaps
		onClose={onClose}
	>
		<ErrorStatus {...status} />
	</ContentOverlay>
);
