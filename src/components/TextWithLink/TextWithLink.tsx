import { Link, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";

/** The placeholder for the link in a translated text. */
export const LINK_PLACEHOLDER = "{link}";

interface TextWithLinkProps {
	/** Contains `LINK_PLACEHOLDER`. */
	text: string;
	link: string;
	url: string;
}

/** A small text with a link to a page outside the app. */
export function TextWithLink({ text, link, url }: TextWithLinkProps) {
	const [before, after] = text.split(LINK_PLACEHOLDER);
	return (
		<Text level="textSupporting" variation="textSecondary" selectable={false}>
			{before}
			<Link level="textSupporting" onPress={() => void openExternalUrl({ url })}>
				{link}
			</Link>
			{after}
		</Text>
	);
}
