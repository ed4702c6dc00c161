import type { parseDocument } from "htmlparser2";
import { Fragment } from "react";
import { Link, Text } from "@/tessaline";
import { openExternalUrl } from "@/utils/openExternalUrl";

type Document = ReturnType<typeof parseDocument>;
type Node = Document["children"][number];

const textOf = (node: Node | undefined): string => (node?.type === "text" ? node.data : "");

function Piece({ node }: { node: Node }) {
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

/** Bold, struck-through and linked pieces of a text in one line; every other tag is left out. */
export const renderOutOfBandBannerContent = ({ children }: Document) =>
	children.map((node, index) => (
		<Fragment key={index}>
			<Piece node={node} />
		</Fragment>
	));
