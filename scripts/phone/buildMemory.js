const { AndroidConfig, withGradleProperties } = require("expo/config-plugins");

const key = "org.gradle.jvmargs";
const value = "-Xmx4096m -XX:MaxMetaspaceSize=2048m";

/**
 * Every library loads build tools of its own. A release build checks them all and ran out of Expo's half a
 * gigabyte.
 */
module.exports = (config) =>
	withGradleProperties(config, (built) => {
		AndroidConfig.BuildProperties.updateAndroidBuildProperty(built.modResults, key, value);
		return built;
	});
