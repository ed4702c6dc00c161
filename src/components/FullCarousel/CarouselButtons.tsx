/*
 * Buttons that move the surrounding carousel forward or back, both through the `press` of its
 * provider.
 */
import { Button, type ButtonProps } from "@/tessaline";
import { CarouselAction, useCarouselPress } from "./FullCarouselProvider";

interface CarouselButtonProps extends Omit<ButtonProps, "onPress"> {
	/** The carousel moves when this resolves, and stays when it rejects. */
	onPress?: () => unknown;
}

export function ForwardButton({ onPress, ...props }: CarouselButtonProps) {
	const press = useCarouselPress();
	// The handler is passed on instead of called, since its outcome decides whether the carousel
	// moves.
	return <Button {...props} onPress={() => press(onPress, CarouselAction.Next)} />;
}

export function BackButton({ onPress, ...props }: CarouselButtonProps) {
	const press = useCarouselPress();
	return <Button {...props} onPress={() => press(onPress, CarouselAction.Back)} />;
}
