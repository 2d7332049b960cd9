/*
 * Gathers alerts into one text while the window is open, and asks for the window to be closed when
 * either button is pressed.
 */
#include "ui/messages/AlertController.h"

#include "core/signals/MessageSignals.h"
#include "core/signals/WindowSignals.h"

namespace ui::messages {

void AlertController::Initialize() {
  _heard.Add(_signals.On<signals::SignalAlert>([this](const auto& alert) {
    // Text left over in a hidden window counts as read, so the next alert starts afresh.
    const std::string unread = View.IsShow() ? View.Message->Text() : "";
    if (unread.find(alert.Message) != unread.npos) return;
    View.Message->SetText(unread.empty() ? alert.Message : unread + "\n\n" + alert.Message);
  }));
  _heard.Add(View.CloseButton->Clicked().On([this] { OnClose(); }));
  _heard.Add(View.CloseArea->Clicked().On([this] { OnClose(); }));
}

void AlertController::OnClose() {
  _signals.Fire(signals::SignalCloseWindowOf{this});
}

}  // namespace ui::messages
