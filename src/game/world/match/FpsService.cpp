/*
 * Sums up a list of frame rates as the lowest, the highest and the average, rounded to two
 * decimals.
 */
#include "game/world/match/FpsService.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace game::world {
namespace {

double WithTwoDecimals(double value) {
  // For example, 59.987 becomes 5998.7, then 5999, then 59.99.
  return std::nearbyint(value * 100) / 100;
}

}  // namespace

ecs::FpsData FpsService::CalcMatchFpsData(const std::vector<float>& fpsList) const {
  double least = std::numeric_limits<double>::max();
  double most = 0;
  double sum = 0;
  for (const double fps : fpsList) {
    least = std::min(least, fps);
    most = std::max(most, fps);
    sum += fps;
  }
  // Without samples the lowest stays at the largest double, the highest at 0, and the average is
  // not a number.
  if (fpsList.empty()) return {least, most, std::numeric_limits<double>::quiet_NaN()};
  return {WithTwoDecimals(least), WithTwoDecimals(most),
          WithTwoDecimals(sum / static_cast<double>(fpsList.size()))};
}

}  // namespace game::world
