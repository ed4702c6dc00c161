import { useMemo } from "react";
import { View } from "react-native";
import NativeMarkdown, {
	type ASTNode,
	MarkdownIt,
	parser,
	type RenderRules,
} from "react-native-markdown-display";
import {
	buildThemedStyles,
	Heading,
	type HeadingLevel,
	Link,
	Text,
	type TextProps,
} from "@/tessaline";

const LONGEST = 25_000;
const markdown = MarkdownIt({ typographer: true });

/** The text of a node with everything in it. */
export const parseContentFromNode = ({ children, content }: ASTNode): string =>
	children.length ? children.map(parseContentFromNode).join("") : content;

const renderText = (look?: TextProps) => (node: ASTNode) => (
	<Text key={node.key} {...look}>
		{parseContentFromNode(node)}
	</Text>
);
const renderHeading = (level: HeadingLevel) => (node: ASTNode) => (
	<Heading key={node.key} level={level}>
		{parseContentFromNode(node)}
	</Heading>
);

const rules: RenderRules = {
	body: (node, children) => <View key={node.key}>{children}</View>,
	text: renderText(),
	strong: renderText({ emphasis: "strong" }),
	em: renderText({ italic: true }),
	s: renderText({ strikeThrough: true }),
	code_inline: renderText({ emphasis: "strong" }),
	heading1: renderHeading("title"),
	heading2: renderHeading("subtitle"),
	heading3: renderHeading("heading"),
	heading4: renderHeading("subHeading"),
	heading5: renderHeading("subHeading"),
	heading6: renderHeading("subHeading"),
	// Its address would be called as soon as it is drawn, with whatever somebody made the assistant write
	// into it. Pictures come beside the text.
	image: (node) => (
		<Text key={node.key} italic>
			{String(node.attributes.alt || parseContentFromNode(node))}
		</Text>
	),
};

/** The library names every node anew: each piece of an answer would build all that stands already once more. */
const named = (nodes: ASTNode[], within = ""): ASTNode[] =>
	nodes.map((node, at) => {
		const key = `${within}${at}${node.type}`;
		return { ...node, key, children: named(node.children, `${key} `) };
	});

interface MarkdownProps {
	content: string;
	onLinkPress: (target: string) => void;
}

/** The text of an answer. What a link leads to is the caller's business. */
export function Markdown({ content, onLinkPress }: MarkdownProps) {
	const styles = useStyles();
	const nodes = useMemo(
		() => named(parser(content.slice(0, LONGEST), (all) => all as never, markdown)),
		[content],
	);
	const allRules = useMemo<RenderRules>(
		() => ({
			...rules,
			link: (node) => (
				<Link
					key={node.key}
					variation="base-teal--600"
					emphasis="strong"
					onPress={() => onLinkPress(node.attributes.href)}
				>
					{parseContentFromNode(node)}
				</Link>
			),
		}),
		[onLinkPress],
	);
	return (
		<NativeMarkdown rules={allRules} style={styles}>
			{nodes as never}
		</NativeMarkdown>
	);
}

const useStyles = buildThemedStyles((tokens) => {
	const code = {
		padding: tokens["space-slim"],
		borderWidth: 0,
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
	};
	const line = { borderColor: tokens["color-border"] };
	const marker = {
		marginLeft: 0,
		marginRight: tokens["space-small"],
		color: tokens["color-text"],
	};
	return {
		body: {
			color: tokens["color-text"],
			fontFamily: tokens["typography--fontFamily-normal"],
			fontSize: tokens["typography--fontSize-base"],
			lineHeight: tokens["typography--lineHeight-base"],
		},
		paragraph: { marginTop: 0, marginBottom: tokens["space-slim"] },
		heading1: { marginBottom: tokens["space-small"] },
		heading2: { marginBottom: tokens["space-small"] },
		heading3: { marginBottom: tokens["space-small"] },
		heading4: { marginBottom: tokens["space-smaller"] },
		heading5: { marginBottom: tokens["space-smaller"] },
		heading6: { marginBottom: tokens["space-smaller"] },
		bullet_list: { marginBottom: tokens["space-smaller"] },
		ordered_list: { marginBottom: tokens["space-smaller"] },
		list_item: { maxWidth: "100%", marginBottom: tokens["space-small"] },
		bullet_list_icon: {
			...marker,
			fontWeight: "bold",
			fontSize: tokens["typography--fontSize-largest"],
			lineHeight: tokens["typography--lineHeight-base"],
		},
		ordered_list_icon: marker,
		code_block: code,
		fence: code,
		blockquote: {
			marginLeft: 0,
			paddingHorizontal: tokens["space-slim"],
			backgroundColor: "transparent",
			borderColor: tokens["color-border"],
		},
		hr: { marginVertical: tokens["space-slim"], backgroundColor: tokens["color-border"] },
		table: line,
		tr: line,
	};
});
