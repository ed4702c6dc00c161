import { Content, Heading, Text } from "@/tessaline";

/** What a step is about, and why it asks. */
export const StepHeading = ({ heading, texts }: { heading: string; texts: string[] }) => (
	<Content childSpacing="small">
		<Heading level="title">{heading}</Heading>
		{texts.map((text) => (
			<Text key={text} variation="textSecondary">
				{text}
			</Text>
		))}
	</Content>
);
