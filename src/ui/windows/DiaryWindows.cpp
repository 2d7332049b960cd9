#include "ui/windows/GameWindows.h"

namespace ui::windows {

void DiaryWindow::AddControllers() {}

void DiaryCollectRewardPopup::AddControllers() {}

}  // namespace ui::windows
