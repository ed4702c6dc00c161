import type { parseDocument } from "htmlparser2";
import { Fragment } from "react";
import { Link, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";

type Document = ReturnType<typeof parseDocument>;
type Node = Document["children"][number];

const textOf = (node: Node | undefined): string => (node?.type === "text" ? node.data : "");

function FormattedNode({ node }: { node: Node }) {
	if (!("children" in node)) return textOf(node);
	const text = textOf(node.children[0]);
	const { name, attribs } = node as { name?: string; attribs?: { href?: string } };
	if (name === "b")
		return (
			<Text level="textSupporting" emphasis="strong">
				{text}
			</Text>
		);
	if (name === "s")
		return (
			<Text level="textSupporting" strikeThrough>
				{text}
			</Text>
		);
	if (name === "a")
		return (
			<Link onPress={() => void openExternalUrl({ url: attribs?.href })}>
				<Text level="textSupporting" variation="interactiveSubtle" underline="solid">
					{text}
				</Text>
			</Link>
		);
	return text;
}

/** Renders the tags for bold, struck-through and linked text. Of any other tag, only the text is shown. */
export const renderOutOfBandBannerContent = ({ children }: Document) =>
	children.map((node, index) => (
		<Fragment key={index}>
			<FormattedNode node={node} />
		</Fragment>
	));
