import { useEffect, useRef } from "react";
import { ActionStatus } from "@/components/ActionStatus";
import { ContentOverlay, type ContentOverlayHandle } from "@/tessaline";

interface CongratulationOverlayProps {
	title: string;
	heading: string;
	buttonLabel: string;
	/** Tells the service that it has been seen. */
	onShown: () => void;
}

/** Congratulates a business on the first one that it made. */
export function CongratulationOverlay({
	title,
	heading,
	buttonLabel,
	onShown,
}: CongratulationOverlayProps) {
	const overlay = useRef<ContentOverlayHandle>(null);
	useEffect(() => overlay.current?.open(), []);
	return (
		<ContentOverlay
			ref={overlay}
			title={title}
			showDismiss
			adjustToContentHeight
			isDraggable={false}
			modalBackgroundColor="surface"
			onOpen={onShown}
		>
			<ActionStatus
				status="success"
				heading={heading}
				primaryActionButtonLabel={buttonLabel}
				onPressPrimaryAction={() => overlay.current?.close()}
			/>
		</ContentOverlay>
	);
}
