import { type ReactNode, useState } from "react";
import { FieldButton } from "./FieldButton";

/** Once revealed, it stays revealed. */
export function useReveal(shouldReveal = false) {
	const [isRevealed, setIsRevealed] = useState(shouldReveal);
	if (shouldReveal && !isRevealed) setIsRevealed(true);
	return { isRevealed, reveal: () => setIsRevealed(true) };
}

interface RevealButtonProps {
	buttonLabel: string;
	accessibilityLabel?: string;
	shouldReveal?: boolean;
	testID?: string;
	onReveal?: () => void;
	children: ReactNode;
}

/** Hides rarely used fields behind a button. */
export function RevealButton({
	buttonLabel,
	accessibilityLabel,
	shouldReveal,
	testID,
	onReveal,
	children,
}: RevealButtonProps) {
	const { isRevealed, reveal } = useReveal(shouldReveal);
	if (isRevealed) return children;
	return (
		<FieldButton
			label={buttonLabel}
			accessibilityLabel={accessibilityLabel}
			testID={testID}
			onPress={() => {
				reveal();
				onReveal?.();
			}}
		/>
	);
}
