import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import type { Shape } from "@/components/Picture";
import { Banner, buildThemedStyles, Heading, useReportScrolled } from "@/tessaline";
import { SetUpHeader } from "../../navigation";
import { SetUpPicture } from "./SetUpPicture";

interface Props {
	title: string;
	picture: readonly Shape[];
	pictureLabel?: string;
	/** An error message. */
	error?: string;
	buttons: React.JSX.Element;
	children: ReactNode;
}

/** One step of the set-up: its explanation, and the buttons to continue. */
export function SetUpStep({ title, picture, pictureLabel, error, buttons, children }: Props) {
	const styles = useStyles();
	const scrollProps = useReportScrolled();
	return (
		<BottomBarLayout barElement={buttons}>
			<SetUpHeader />
			{error ? <Banner type="error" text={error} /> : null}
			<ScrollView
				{...scrollProps}
				contentContainerStyle={styles.content}
				alwaysBounceVertical={false}
			>
				<Heading level="title">{title}</Heading>
				<SetUpPicture shapes={picture} accessibilityLabel={pictureLabel} />
				{children}
			</ScrollView>
		</BottomBarLayout>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { padding: tokens["space-base"], gap: tokens["space-large"] },
}));
