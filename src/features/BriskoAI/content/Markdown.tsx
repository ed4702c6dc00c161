import { type ReactElement, useMemo } from "react";
import { View } from "react-native";
import {
	type ASTNode,
	AstRenderer,
	styles as libraryStyles,
	MarkdownIt,
	parser,
	type RenderFunction,
	type RenderRules,
	removeTextStyleProps,
	renderRules,
} from "react-native-markdown-display";
import {
	buildThemedStyles,
	Heading,
	type HeadingLevel,
	Link,
	Text,
	type TextProps,
} from "@/tessaline";

const MAX_CONTENT_LENGTH = 25_000;
const markdownParser = MarkdownIt({ typographer: true });

/** The text of a node and all its children. */
const parseContentFromNode = ({ children, content }: ASTNode): string =>
	children.length ? children.map(parseContentFromNode).join("") : content;

const renderText = (textProps?: TextProps) => (node: ASTNode) => (
	<Text key={node.key} {...textProps}>
		{parseContentFromNode(node)}
	</Text>
);

const renderHeading =
	(level: HeadingLevel): RenderFunction =>
	(node, _children, _parents, styles) => (
		<View key={node.key} style={styles.heading}>
			<Heading level={level}>{parseContentFromNode(node)}</Heading>
		</View>
	);

/** The link's whole text is one press target. A picture in it is replaced by its alternative text. */
const renderLink = (onLinkPress: OnLinkPress) => (node: ASTNode) => (
	<Link
		key={node.key}
		variation="base-teal--600"
		emphasis="strong"
		onPress={() => onLinkPress(node.attributes.href)}
	>
		{parseContentFromNode(node)}
	</Link>
);

const rules: RenderRules = {
	body: (_node, children) => <View key="body">{children}</View>,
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
	// Shows only the alternative text. Loading the picture would call its address, into which a prompt injection
	// may have written private data. Legitimate pictures arrive separately.
	image: (node) => (
		<Text key={node.key} italic>
			{String(node.attributes.alt || parseContentFromNode(node))}
		</Text>
	),
};

/** Gives nodes stable keys: the library's change each time, so each partial answer would remount all text. */
const withStableKeys = (nodes: ASTNode[], parentKey = ""): ASTNode[] =>
	nodes.map((node, index) => {
		const key = `${parentKey}${index}${node.type}`;
		return { ...node, key, children: withStableKeys(node.children, `${key} `) };
	});

type Styles = ReturnType<typeof useStyles>;
type OnLinkPress = (target: string) => void;

/** Merges all styles once. The library would do it for each answer. */
function createRenderer(themedStyles: Styles, onLinkPress: OnLinkPress): AstRenderer {
	const mergedStyles: Record<string, object> = {};
	for (const name of Object.keys({ ...libraryStyles, ...themedStyles })) {
		mergedStyles[name] = { ...libraryStyles[name], ...themedStyles[name as keyof Styles] };
		mergedStyles[`_VIEW_SAFE_${name}`] = removeTextStyleProps(mergedStyles[name]);
	}
	const link = renderLink(onLinkPress);
	return new AstRenderer({ ...renderRules, ...rules, link, blocklink: link }, mergedStyles);
}

/** All answers of a chat have the same styles and links, so they share one renderer. */
let cachedRenderer: { styles: Styles; onLinkPress: OnLinkPress; renderer: AstRenderer } | undefined;

function getRenderer(themedStyles: Styles, onLinkPress: OnLinkPress): AstRenderer {
	if (cachedRenderer?.styles !== themedStyles || cachedRenderer.onLinkPress !== onLinkPress)
		cachedRenderer = {
			styles: themedStyles,
			onLinkPress,
			renderer: createRenderer(themedStyles, onLinkPress),
		};
	return cachedRenderer.renderer;
}

interface MarkdownProps {
	content: string;
	onLinkPress: OnLinkPress;
}

/** Renders the text of an answer. The caller handles its links. */
export function Markdown({ content, onLinkPress }: MarkdownProps) {
	const styles = useStyles();
	const renderer = getRenderer(styles, onLinkPress);
	return useMemo(() => {
		const text = content.slice(0, MAX_CONTENT_LENGTH);
		// By the library's types, this callback and `render` return a view. It is a list of nodes here, and an element there.
		const nodes: ASTNode[] = parser(text, (allNodes) => allNodes as never, markdownParser);
		return renderer.render(withStableKeys(nodes)) as unknown as ReactElement;
	}, [content, renderer]);
}

const useStyles = buildThemedStyles((tokens) => {
	const code = {
		padding: tokens["space-slim"],
		borderWidth: 0,
		borderRadius: tokens["radius-base"],
		backgroundColor: tokens["color-surface"],
	};
	const heading = { marginTop: tokens["space-small"], marginBottom: tokens["space-small"] };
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
		heading,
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
