import { useEffect, useRef } from "react";
import { ActionStatus } from "@/components/ActionStatus";
import { BriskoPaymentsDiscoverCard } from "@/components/MarketingCard";
import { BRISKO_PAYMENTS_HOME_ROUTE, open } from "@/navigation/routes";
import { ContentOverlay, type ContentOverlayHandle } from "@/tessaline";

interface CongratulationOverlayProps {
	title: string;
	heading: string;
	buttonLabel: string;
	/** Tells the service that the overlay was seen. */
	onShown: () => void;
	/** Called when the user wants to know how clients can pay through Brisko. */
	onDiscover: () => void;
}

/** Congratulates a business on its first record of a kind. */
export function CongratulationOverlay({
	title,
	heading,
	buttonLabel,
	onShown,
	onDiscover,
}: CongratulationOverlayProps) {
	const overlayRef = useRef<ContentOverlayHandle>(null);
	useEffect(() => overlayRef.current?.open(), []);
	return (
		<ContentOverlay
			ref={overlayRef}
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
				onPressPrimaryAction={() => overlayRef.current?.close()}
			>
				<BriskoPaymentsDiscoverCard
					onPress={() => {
						overlayRef.current?.close();
						onDiscover();
						open(BRISKO_PAYMENTS_HOME_ROUTE);
					}}
				/>
			</ActionStatus>
		</ContentOverlay>
	);
}
