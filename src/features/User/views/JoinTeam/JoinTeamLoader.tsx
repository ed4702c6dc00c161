import { StackActions, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { BackButton } from "@/components/BackButton";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { commonMessages } from "@/intl";
import { useAuthenticationState } from "@/modules/Authentication/state";
import { PERMISSION_PROMPT_ROUTE } from "@/navigation/routes";
import { Banner, buildThemedStyles, EmptyState, tokens } from "@/tessaline";
import { JoinTeam } from "./JoinTeam";
import { messages } from "./messages";
import { useAcceptInvitation } from "./useAcceptInvitation";
import { useInvitedUserQuery } from "./useInvitedUserQuery";
import { useLeaveJoin } from "./useLeaveJoin";

/** Loads who was invited, and opens the next step once the invitation is accepted. */
export function JoinTeamLoader() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const navigation = useNavigation();
	const { acceptedVia, forcedLogout, invitationCode } = useAuthenticationState();
	const { invitedUser, queryError, loading, refetch } = useInvitedUserQuery(invitationCode);
	// The query's error is shown from its result.
	const refetchQuietly = () => void refetch().catch(() => undefined);
	const { accept, isAccepting, handleError, bannerErrors } = useAcceptInvitation({
		invitationCode,
		acceptedVia,
		email: invitedUser?.email,
		// The invitation may have been used meanwhile.
		onRefusal: refetchQuietly,
	});

	const { leaveJoin, leaveJoinForLogin } = useLeaveJoin();
	const goBack = useCallback(() => {
		// The service may be signing the user in already.
		if (!isAccepting) leaveJoin();
	}, [isAccepting, leaveJoin]);
	useHardwareBackButton(goBack);

	const isAlreadyAccepted = Boolean(invitedUser?.accepted);
	useEffect(() => {
		if (isAlreadyAccepted) leaveJoinForLogin();
	}, [isAlreadyAccepted, leaveJoinForLogin]);

	// Once shown, the form stays during later fetches.
	const [isReady, setIsReady] = useState(!loading);
	if (!isReady && !loading && !isAlreadyAccepted) setIsReady(true);

	const openPermissionPrompt = (name: string) =>
		navigation.dispatch(StackActions.replace(PERMISSION_PROMPT_ROUTE, { name, acceptedVia }));

	// Without an e-mail address the user couldn't sign in afterwards.
	const canJoin = Boolean(acceptedVia && invitationCode && invitedUser?.email);
	const hasFinalResult = isReady && !loading && !queryError && !isAlreadyAccepted;
	return (
		<View style={styles.screen} testID="JoinTeamView">
			<NavigationHeader
				withLogoHeader
				leading={<BackButton color={tokens["color-heading"]} onBack={goBack} />}
			/>
			{isReady && forcedLogout ? (
				<Banner type="notice">{formatMessage(messages.forcedLogout)}</Banner>
			) : null}
			<LoadAndError loading={loading && !isReady} error={queryError} onRetry={refetch} />
			{isReady && canJoin ? (
				<JoinTeam
					company={invitedUser?.companyName ?? undefined}
					name={invitedUser?.name ?? undefined}
					bannerErrors={bannerErrors}
					onAccept={accept}
					onAccepted={openPermissionPrompt}
					onError={handleError}
				/>
			) : null}
			{hasFinalResult && !canJoin ? (
				<JoinImpossible hasInvitation={Boolean(invitedUser)} onRetry={refetchQuietly} />
			) : null}
		</View>
	);
}

interface JoinImpossibleProps {
	hasInvitation: boolean;
	onRetry: () => void;
}

/** Says that the invitation doesn't exist, or that the business has to add an e-mail address to it first. */
function JoinImpossible({ hasInvitation, onRetry }: JoinImpossibleProps) {
	const { formatMessage } = useIntl();
	if (!hasInvitation)
		return <EmptyState icon="clients" description={formatMessage(messages.noInvitation)} />;
	return (
		<EmptyState
			icon="email"
			description={formatMessage(messages.noEmailAddress)}
			primaryAction={{ label: formatMessage(commonMessages.tryAgain), onPress: onRetry }}
		/>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
}));
