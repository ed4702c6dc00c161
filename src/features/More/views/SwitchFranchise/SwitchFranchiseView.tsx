import { usePreventRemove } from "@react-navigation/native";
import { useMemo, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { FullScreenLoader } from "@/components/FullScreenLoader";
import { List } from "@/components/List";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useConfirmLeaving } from "@/modules/OfflineWrites";
import {
	Banner,
	buildThemedStyles,
	Heading,
	Icon,
	PressableRow,
	Text,
	Typography,
} from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { useLatest } from "@/utils/useLatest";
import { type Alias, readPlace } from "./franchisePlaces";
import { messages } from "./messages";
import { useDescribeRunningTimer } from "./useDescribeRunningTimer";
import { useSwitchFranchise } from "./useSwitchFranchise";

interface SwitchFranchiseViewProps {
	accountName: string;
	/** The signed-in user. Franchises often share a name: only this tells which one is open. */
	userId: string | undefined;
	userAliases: readonly Alias[];
}

export function SwitchFranchiseView({
	accountName,
	userId,
	userAliases,
}: SwitchFranchiseViewProps) {
	const { formatMessage, locale } = useIntl();
	const styles = useStyles();
	const switchFranchise = useSwitchFranchise();
	const [hasError, setHasError] = useState(false);
	const [switchTo, isSwitching] = useOneAtATime(async ({ id, account: { name } }: Alias) => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		setHasError(false);
		const franchisesOfThisName = userAliases.filter(({ account }) => account.name === name);
		const isNameShared = franchisesOfThisName.length > 1;
		await switchFranchise({ id, name, isNameShared }).catch(() => setHasError(true));
	});
	const confirmLeaving = useConfirmLeaving();
	const describeRunningTimer = useDescribeRunningTimer();
	const latestConfirmSwitchRef = useLatest((alias: Alias) =>
		confirmLeaving({
			title: formatMessage(messages.switchTitle, { name: alias.account.name }),
			description: describeRunningTimer(),
			confirm: formatMessage(messages.switchButton),
			leave: () => switchTo(alias),
		}),
	);
	// The user can't go back during the switch.
	usePreventRemove(isSwitching, () => undefined);

	const items = useMemo(() => {
		const { compare } = new Intl.Collator(locale, { numeric: true });
		return [...userAliases]
			.sort((one, other) => compare(one.account.name, other.account.name))
			.map((alias) => ({
				id: alias.id,
				renderOverride: {
					data: undefined,
					render: () => (
						<Franchise
							name={alias.account.name}
							place={readPlace(alias)}
							isCurrent={alias.id === userId}
							onPress={() => latestConfirmSwitchRef.current(alias)}
						/>
					),
				},
			}));
	}, [userAliases, userId, locale]);
	return (
		<View style={styles.screen}>
			{hasError ? <Banner type="error">{formatMessage(messages.errorBanner)}</Banner> : null}
			<List
				items={items}
				header={
					<View style={styles.heading}>
						<Heading level="subHeading">{formatMessage(messages.selectFranchiseHeading)}</Heading>
						<Text>{`${formatMessage(messages.selectFranchiseText)} ${accountName}`}</Text>
					</View>
				}
			/>
			{isSwitching ? <FullScreenLoader /> : null}
		</View>
	);
}

interface FranchiseProps {
	name: string;
	/** Its address and owner, which tell businesses of the same name apart. */
	place: string | undefined;
	isCurrent: boolean;
	onPress: () => void;
}

function Franchise({ name, place, isCurrent, onPress }: FranchiseProps) {
	const styles = useStyles();
	return (
		<PressableRow
			accessibilityLabel={[name, place].filter(Boolean).join(", ")}
			accessibilityState={{ selected: isCurrent }}
			disabled={isCurrent}
			onPress={onPress}
			style={styles.row}
		>
			<View style={styles.name}>
				<Typography color="heading" fontWeight="bold">
					{name}
				</Typography>
				{place ? (
					<Text level="textSupporting" variation="subdued">
						{place}
					</Text>
				) : null}
			</View>
			{isCurrent ? <Icon name="checkmark" color="interactive" /> : null}
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	heading: {
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-base"],
		gap: tokens["space-smaller"],
	},
	row: {
		minHeight: 56,
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingVertical: tokens["space-small"],
	},
	name: { flex: 1 },
}));
