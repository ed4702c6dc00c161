import { useState } from "react";
import { ScrollView } from "react-native";
import { Button } from "../Button";
import { Content } from "../Content";
import { Text } from "../Text";
import { Disclosure } from "./Disclosure";

const paragraph =
	"You can take payments of up to $10,000.00 at a time, and $50,000.00 in a month. Ask us when you need more.";

function Example({ title, initial = false }: { title: string; initial?: boolean }) {
	const [isOpen, setIsOpen] = useState(initial);
	const [lineCount, setLineCount] = useState(1);
	return (
		<Disclosure
			open={isOpen}
			onToggle={() => setIsOpen(!isOpen)}
			header={<Text emphasis="strong">{title}</Text>}
			content={
				<Content spacing="none">
					{Array.from({ length: lineCount }, (_, index) => (
						<Text key={index}>{paragraph}</Text>
					))}
					<Button label="Add a line" type="tertiary" onPress={() => setLineCount(lineCount + 1)} />
				</Content>
			}
		/>
	);
}

const Page = () => (
	<ScrollView>
		<Content>
			<Example title="Limits and usage" />
			<Example title="Mantenimiento de jardines Villanueva e Hijos, límites de pago" initial />
			<Disclosure
				open={false}
				onToggle={() => undefined}
				isEmpty
				header={<Text emphasis="strong">Nothing to show</Text>}
			/>
		</Content>
	</ScrollView>
);

export default { title: "Disclosure", Page };
