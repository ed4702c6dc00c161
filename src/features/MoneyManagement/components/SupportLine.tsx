import { Link, Text } from "@/tessaline";
import { SUPPORT_EMAIL } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";

interface SupportLineProps {
	text: string;
	/** Puts the address on a line of its own. */
	breaksBeforeAddress?: boolean;
}

/** A text followed by the support address. */
export const SupportLine = ({ text, breaksBeforeAddress = false }: SupportLineProps) => (
	<Text align="center">
		{text.trim()}
		{breaksBeforeAddress ? "\n" : " "}
		<Link onPress={() => void openExternalUrl({ url: `mailto:${SUPPORT_EMAIL}` })}>
			{SUPPORT_EMAIL}
		</Link>
	</Text>
);
