/*
 * Gives the alert, confirmation, consent and advert-loading windows one controller each, so
 * nothing is stacked here and the content of such a window is up to that controller.
 */
#include "ui/ads/LoadAdController.h"
#include "ui/ads/Yodo1ConsentDialogController.h"
#include "ui/messages/AlertController.h"
#include "ui/messages/ConfirmationViewController.h"
#include "ui/windows/GameWindows.h"

namespace ui::windows {

void AlertWindow::AddControllers() {
  AddController<messages::AlertController>();
}

void ConfirmationWindow::AddControllers() {
  AddController<messages::ConfirmationViewController>();
}

void ConsentWindow::AddControllers() {
  AddController<ads::Yodo1ConsentDialogController>();
}

void LoadAdWindow::AddControllers() {
  AddController<ads::LoadAdController>();
}

}  // namespace ui::windows
