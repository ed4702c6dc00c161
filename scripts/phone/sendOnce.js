const { withMainApplication } = require("expo/config-plugins");

/**
 * Android's HTTP client sends a request again by itself when a kept connection breaks, also one that has
 * charged a card already. The app decides what may be repeated. It keeps no answers either: all clients would
 * share one folder for them.
 */
const client = `
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder(this, 0).retryOnConnectionFailure(false).build()
    }`;

module.exports = (config) =>
	withMainApplication(config, (built) => {
		const { modResults } = built;
		if (modResults.contents.includes("retryOnConnectionFailure")) return built;
		const withClient = modResults.contents
			.replace(
				/^import /m,
				"import com.facebook.react.modules.network.OkHttpClientProvider\nimport ",
			)
			.replace(/super\.onCreate\(\)/, (call) => `${call}${client}`);
		if (!withClient.includes("retryOnConnectionFailure"))
			throw new Error("MainApplication has no onCreate to set the HTTP client in");
		modResults.contents = withClient;
		return built;
	});
