#include "analytics/ads/OtherNetworks.h"

#include <gtest/gtest.h>

namespace analytics::ads {
namespace {

using engine::describe::Value;

TEST(OtherNetworks, TellAnalyticsWhichAdvertItWas) {
  const core::AdResponse named = RewardVideoMopubAdRequestResponse{{"unit 1"}, "coins", 2.5f}.GetArguments();
  EXPECT_EQ(named, (core::AdResponse{{"adUnitId", "unit 1"}, {"label", "coins"}, {"amount", 2.5f}}));
  EXPECT_EQ(*RewardVideoMopubAdRequestResponse{}.GetArguments().Find("amount"), Value());

  EXPECT_EQ(MopubAdResponse::To(named, "default"), named);
  EXPECT_EQ(MopubAdResponse::To({}, "default"), (core::AdResponse{{"adUnitId", "default"}}));
}

}  // namespace
}  // namespace analytics::ads
