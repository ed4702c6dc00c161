import { BottomSheetOption, type IconName } from "@/tessaline";

interface ContactOptionProps {
	text: string;
	icon: IconName;
	/** Shows a star instead of the icon: this is the primary one of several numbers or addresses. */
	isStarred: boolean;
	onPress: () => void;
}

/** An action for a number or an address. */
export const ContactOption = ({ text, icon, isStarred, onPress }: ContactOptionProps) => (
	<BottomSheetOption
		text={text}
		textTransform="none"
		icon={isStarred ? "starFill" : icon}
		iconColor={isStarred ? "yellow" : undefined}
		onPress={onPress}
	/>
);
