import { Link, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";

/** Stands for the link when the text around it is translated. */
export const LINK_PLACE = "{link}";

interface TextWithLinkProps {
	/** With `LINK_PLACE` in it. */
	text: string;
	link: string;
	url: string;
}

/** A small text in which some words open a page outside the app. */
export function TextWithLink({ text, link, url }: TextWithLinkProps) {
	const [before, after] = text.split(LINK_PLACE);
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
