import { BackButton } from "@/components/BackButton";
import { tokens } from "@/tessaline";

export const HeaderBackArrow = () => (
	<BackButton color={tokens["color-heading"]} testID="headerBackButton" />
);
